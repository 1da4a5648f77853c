namespace Qel.Utils;

sealed class GrayscaleGroupItemText(Text richText) : IGrayscaleGroupChangeable
{
    const float ColorFactor = .73f;

    readonly Colour _baseColor = richText.Colour;

    public void SetMaterialOverrideActive(bool isActive) =>
        richText.Colour = isActive ? _baseColor.Towards(ActorsStorage.Instance.GrayColor, ColorFactor) : _baseColor;
}
