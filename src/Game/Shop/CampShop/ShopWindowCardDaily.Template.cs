namespace Qel.Vo;

partial class ShopWindowCardDaily
{
    readonly Picture[] _checks, _checksBG;
    readonly Picture _lockIcon;
    readonly Text _countText, _soldoutText;

    internal ShopWindowCardDaily()
    {
        _checks = [Icon(Art.icon_check), Icon(Art.icon_check), Icon(Art.icon_check)];
        _checksBG = [.. _checks.Select(check => Box([check.At(Centre)]).Size(44, 44))];
        Object.Holding([
            _lockIcon = Icon(Art.icon_lock, 80).At(Top, 0, 30),
            _countText = Label("", 16).Aligned(Right).At(TopRight, 20, 102).Size(150, 26),
            _soldoutText = Heading("[win_shop_sold_out]").At(Bottom, 0, 28).Size(176, 32),
            Row(8, [.. _checksBG]).At(Bottom, 0, 22),
        ]);
    }
}
