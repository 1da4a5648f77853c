/*
 * Animates a card into and out of the store. ShowAnim and HideAnim wait for their delay and then
 * play Flip, which moves, scales, turns and fades the card at once.
 */
namespace Qel.Vo.UI;

/// <summary>A card of the crystal store, with animations to turn it in and out.</summary>
public abstract partial class StoreItemCard(ShopItemConfig? row) : StoreItemBase(row)
{
    const float Aside = 150, Narrow = .4f, Turn = 30;

    /// <summary>Hides the card until ShowAnim.</summary>
    public void Cover() => _canvasGroup.Alpha = 0;

    public IEnumerator<Wait> ShowAnim(float delay, float animTime)
    {
        // Hides the card before the delay, or it would be seen at rest until its turn comes.
        Cover();
        yield return Wait.RealSeconds(delay);
        (_cardRoot.Position, _cardRoot.Scale, _cardRoot.Angles) = (new(-Aside, 0, 0), new(Narrow, 1, 1), new(0, 0, Turn));
        yield return Flip(default, Vector3.One, default, alpha: 1, animTime).Ease(Ease.OutQuint);
    }

    public IEnumerator<Wait> HideAnim(float delay, float animTime)
    {
        yield return Wait.RealSeconds(delay);
        // Continues the movement of ShowAnim: x goes from -150 to 0 there and on to 150 here, the
        // angle from 30 to 0 to -30.
        yield return Flip(new(Aside, 0, 0), new(Narrow, 1, 1), new(0, 0, -Turn), alpha: 0, animTime).Ease(Ease.InQuint);
    }

    /// <summary>
    /// The parts are linear because the callers ease the whole sequence.
    /// </summary>
    Sequence Flip(Vector3 place, Vector3 scale, Vector3 angles, float alpha, float seconds) => new Sequence(this).Unscaled()
        .Join(_cardRoot.MoveTo(place, seconds).Ease(Ease.Linear))
        .Join(_cardRoot.ScaleTo(scale, seconds).Ease(Ease.Linear))
        .Join(_cardRoot.TurnTo(angles, seconds).Ease(Ease.Linear))
        .Join(_canvasGroup.FadeTo(alpha, seconds).Ease(Ease.Linear));
}
