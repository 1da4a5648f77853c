/*
 * Lays out the cards of the store. BuildPack arranges picture, amount, button and flag, and
 * BuildCard wraps them and keeps what the animations need.
 */
namespace Qel.Vo.UI;

partial class StoreItemCard
{
    protected const uint Plum = 0xE5DBFF, Sun = 0xFFEEB0, Water = 0xD0EFFA;

    readonly CanvasGroup _canvasGroup = new();
    /// <summary>
    /// Null until BuildCard runs, so a derived constructor must call it before the card is
    /// animated.
    /// </summary>
    SceneObject _cardRoot = null!;

    /// <summary>
    /// The animated root lies inside a layer of fixed size, which itself stays in place.
    /// </summary>
    protected void BuildCard(SceneObject root, float width, float height) => Build(Layers([_cardRoot = root.With(new CardGlow())]).Size(width, height).With(_canvasGroup));

    /// <summary>A picture with its amount above a button. The flag sticks out at the top.</summary>
    protected void BuildPack(Sprite frame, uint tint, Sprite picture, SceneObject? amount, SceneObject button, SceneObject? flag = null) => BuildCard(Layers([
        Framed(frame, 24, [
            Tint(tint, [Icon(picture, 108).At(Top, 0, amount == null ? 18 : 6), amount?.At(Bottom, 0, 4).Size(200, 30)]).At(Top, 0, 8).Size(216, 146),
            button.At(Bottom, 0, 12).Size(208, 50),
        ]).Fill(0, 10, 0, 0),
        flag,
    ]), 232, 232);

    protected static SceneObject Crystals(Text amount) => Row(2, [Icon(Art.icon_crystal, 30), amount]);
}
