namespace Qel.Vo.Components;

/// <summary>Puts coins, bricks or crystals into the purse.</summary>
public sealed class OnTapResource : OnTapPickUp
{
    int _resourceCount = 1;
    internal ActorStaticType _objectType;

    public ResourceType ResourceType => ResourceTools.ConvertObjectTypeToResourceType(_objectType);

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        _resourceCount = ActorConfigStorage.Instance.GetStaticObject(_objectType)?.Activation_1 ?? 0;
    }

    public override int Ammo() => _resourceCount;

    public override bool Launch()
    {
        using var together = new SaveBlockingTransaction();
        if (IsPurseFull(ResourceType)) return false;
        PlayerProfile.Instance.StatisticsModel.ActosDatabase.TryAddActor(Target.Data!.CurType, SpawnCause.Tap);
        Collect(ResourceType, _resourceCount, GlobalEnums.EarnSource.tap_on_resource, _objectType, 1);
        _resourceCount = 0;
        DestroyActor(0);
        return false;
    }
}
