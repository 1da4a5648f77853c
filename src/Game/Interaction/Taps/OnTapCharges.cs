namespace Qel.Vo;

/// <summary>Spends charges that come back with time. Another component of the same thing carries out their effect.</summary>
public sealed class OnTapCharges : OnTapTimed
{
    /// <summary>Raised with the number of things to make.</summary>
    public event Action<int>? OnChargeSpawn;

    public override bool IsDoubleTapLock => false;

    IActorCharges Charges => (IActorCharges)Target.Data!;
    IActorChargeTime Timer => (IActorChargeTime)Target.Data!;
    ActorDynamicType SpawnType => (ActorDynamicType)(Target.Param("spawning_object_id")?.IntValue ?? 0);
    int Most => Target.Param("tick_amount_charge");
    float SecondsForOne => Target.Param("tick_time_charge")?.FloatValue ?? 0;

    public override int Ammo() => Charges.ChargesCount;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        if (Charges.ChargesCount == -1) (Timer.ChargeTime, Charges.ChargesCount) = (SecondsForOne, Most);
        StaticTarget!.WhenLandChanges(UpdatePopup);
        this.On<TimeTickEvent>(OnTimeTick);
    }

    public override bool Launch()
    {
        if (Charges.ChargesCount > 0)
        {
            (OnChargeSpawn ?? throw new InvalidOperationException($"Nobody makes anything of the charges of {Target}"))(Target.Param("tick_activation_charge"));
            Charges.ChargesCount--;
            ReportActivation();
        }
        else TellTime(SpawnType, Timer.ChargeTime);
        UpdatePopup();
        return true;
    }

    protected override void OnStarted() => UpdatePopup();

    void OnTimeTick(TimeTickEvent e)
    {
        if (!IsOnLivingLand || Charges.ChargesCount >= Most) return;
        Timer.ChargeTime -= e.SecondsPast;
        if (Timer.ChargeTime > 0) return;
        Charges.ChargesCount++;
        Timer.ChargeTime = SecondsForOne;
        UpdatePopup();
    }

    void UpdatePopup() => ShowReady(Charges.ChargesCount > 0 && IsOnLivingLand ? SpawnType : null);
}
