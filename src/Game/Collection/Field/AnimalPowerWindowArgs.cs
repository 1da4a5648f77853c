namespace Qel.Vo;

public sealed class AnimalPowerWindowArgs(int areaId, int birdPower, int needBirdPower, Action? unlockArea, Action? closeWindowCallback) : IWindowArgs
{
    public int CurBirdPower { get; } = birdPower;
    public int NeedBirdPower { get; } = needBirdPower;

    /// <summary>The zone; 0 when it is about a sale.</summary>
    public int AreaID { get; } = areaId;
    public Action? UnlockArea { get; } = unlockArea;

    /// <summary>What the zone also wants to be given.</summary>
    public ActorStaticType Actor { get; init; }
    public int NeedActorCount { get; init; }
    public int CurrentActorCount { get; set; }
    public bool IsSellState { get; init; }
    public Action? CloseWindowCallback { get; } = closeWindowCallback;
}
