namespace Qel.Utils;

sealed class GrayscaleGroupItemImage(Drawn image) : IGrayscaleGroupChangeable
{
    public void SetMaterialOverrideActive(bool isActive) => image.Material = isActive ? ActorsStorage.Instance.GrayscaleMaterial : Material.Common;
}
