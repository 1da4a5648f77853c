namespace Qel.Vo.AI;

/// <summary>Refills the energy of a bird that rests in a house.</summary>
public sealed class AnimalEnergyHandler(AnimalItemData data)
{
    public event Action? EnergyRefillFinish;

    public int SecondsLeft => data.TimeRemainBeforeFill;
    public int CurEnergy => data.CurrentEnergy;
    public int MaxEnergy => data.MaxEnergy;

    /// <summary>Starts the rest, or continues one that was interrupted.</summary>
    public void SetIntoHouse(ActorStaticType house)
    {
        if (data.TimeRemainBeforeFill < 1) data.TimeRemainBeforeFill = RestIn(house);
        data.IsInHouse = true;
    }

    public void OnTimeTick(int seconds)
    {
        if (!data.IsInHouse) return;
        data.TimeRemainBeforeFill -= seconds;
        if (data.TimeRemainBeforeFill > 0) return;
        data.AddEnergy(MaxEnergy - CurEnergy, false);
        EnergyRefillFinish?.Invoke();
        data.TimeRemainBeforeFill = 0;
    }

    public void ReleaseFromHouse() => (data.IsInHouse, data.TimeRemainBeforeFill) = (false, 0);

    static int RestIn(ActorStaticType house) =>
        PlayerProfile.Instance.BonusModel.GetBonusItem(BonusType.bird_fast_refill) is { Config: { } bonus } ? bonus.Param : ActorConfigStorage.Instance.GetStaticObject(house)?.AnimalEnergyRefill ?? 0;
}
