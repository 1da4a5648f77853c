using Qel.Vo.UI.RewardAnimation;

namespace Qel.Vo.UI;

/// <summary>A pack of crystals for money.</summary>
public sealed partial class PackStoreItemCard : StoreItemCard
{
    readonly DropConfig _drop;

    // Lets the crystals fly from the card to their counter.
    protected override void ApplyDrop()
    {
        if (AnimationBuilder.Instance is not { } flights) return;
        flights.NewAnimationSequence().Append(flights.AnimateResource(new(_drop.ResourceDrop, Object.Rect.WorldArea.Centre) { Amount = _drop.Value }));
    }
}
