namespace Qel.Vo;

partial class ShopWindowCardForSale
{
    readonly Picture _resourceIcon = Icon(Art.icon_coin);
    readonly Text _price = Label("900", 24);

    internal ButtonWidget BuyButton { get; }

    internal ShopWindowCardForSale()
    {
        BuyButton = LeafButton([_resourceIcon, _price]);
        Build(Layers([BuyButton.At(Bottom, 0, 14).Size(172, 60)]).With(new CardGlow()));
    }
}
