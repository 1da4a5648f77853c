namespace Qel.Vo;

/// <summary>Collects resources that did not fit into the purse earlier.</summary>
public sealed class OnTapExtraResource : OnTapPickUp
{
    StaticExtraResourceItemData Pile => (StaticExtraResourceItemData)Target.Data!;

    public override int Ammo() => Pile.Count;

    public override bool Launch()
    {
        if (IsPurseFull(Pile.ResourceType)) return false;
        Collect(Pile.ResourceType, Pile.Count, GlobalEnums.EarnSource.tap_on_extra_resource, Pile.ResourceType, Pile.Count);
        Pile.Count = 0;
        DestroyActor(0);
        return false;
    }
}
