namespace Qel.Vo;

/// <summary>Gives one reward with each tap.</summary>
public sealed class OnTapStar : OnTapHoard
{
    public override List<ActorStaticType> SpawnList => ((StaticSpawnerItemData)Target.Data!).SpawnList;

    public override bool Launch() => base.Launch() || Ammo() > 0;
}
