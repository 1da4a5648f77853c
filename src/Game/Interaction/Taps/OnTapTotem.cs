namespace Qel.Vo;

/// <summary>Gives a random thing of its list with each tap, and shrinks once half of them are gone.</summary>
public sealed class OnTapTotem : OnTapAction
{
    const float ShrunkScale = .7f, ShrinkSeconds = .3f;

    int maxTotemItemCount;
    bool isScaled;

    TotemItemData Totem => (TotemItemData)Target.Data!;

    public override int Ammo() => Totem.CountLeft;

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        maxTotemItemCount = actor.Param("max_count");
        if (Totem.CountLeft < 1) Totem.CountLeft = Math.Max(1, Chance.Whole(actor.Param("min_count"), maxTotemItemCount + 1));
    }

    public override bool Launch()
    {
        if (NearestTiles() is { Count: > 0 } tiles)
        {
            Give(Chance.Of(DropConfigStorage.Instance.GetAllDropWithEachChance(Products.DropOf(StaticTarget!))), tiles);
            PlayAudioEffect(0);
            Totem.CountLeft--;
        }
        else SayThereIsNoRoom();
        if (Totem.CountLeft < 1)
        {
            Target.ScaleTo(0, ShrinkSeconds);
            Core.ActorsLayer.DestroyActor(Target, ShrinkSeconds);
        }
        else TryShrink();
        return true;
    }

    protected override void OnStarted() => TryShrink();

    void TryShrink()
    {
        if (isScaled || Totem.CountLeft * 2 > maxTotemItemCount) return;
        isScaled = true;
        BaseScaleAnimationComponent.UpdateObjectBaseScale(Target.Object, new(ShrunkScale));
        Target.ScaleTo(ShrunkScale, ShrinkSeconds);
    }
}
