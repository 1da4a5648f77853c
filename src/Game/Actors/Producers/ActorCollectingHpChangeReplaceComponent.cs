namespace Qel.Vo;

/// <summary>Replaces a thing by another one when it is used up.</summary>
public sealed class ActorCollectingHpChangeReplaceComponent : ActorCollectingHpChangeComponent
{
    internal const string ReplaceActorParam = "replace_drop";

    internal ActorStaticType _replaceActor;

    public override void ActorHpEnd(bool isInstant)
    {
        if (isInstant) Replace();
        else Target.ScaleTo(0, DestroyAnimDuration).OnComplete(Replace);
    }

    public ActorStaticType GetReplaceActor() =>
        Target.GetConfig()!.Params.GetParam(ReplaceActorParam) is { } drop ? DropConfigStorage.Instance.GetDropByChance(drop) : _replaceActor;

    void Replace()
    {
        if (Target.IsAlive() && TargetStatic!.IsInPlace) Target.ActorsLayer.ReplaceStaticActor(Target, GetReplaceActor());
    }
}
