namespace Qel.Vo;

partial class ShopButtonHint
{
    readonly SceneObject _scalableRoot;
    readonly Text _hintText = Line("");

    internal ShopButtonHint() => Build(Layers([_scalableRoot = Strip([_hintText.Fill(20, 6, 20, 12)]).Size(200, 58)]).Size(200, 58));
}
