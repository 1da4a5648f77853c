namespace Qel.Vo;

partial class ShopWindowCardLocked
{
    readonly ButtonWidget _cardButton;
    readonly DOPulseAnimation _pulse = new();
    readonly SceneObject _requiredLevelBlock;
    readonly Text _requiredLevel = Heading("9"), _readyHeader = Heading("[win_shop_ready]");

    internal ShopWindowCardLocked() => Build(_cardButton = Touch([
        Icon(Art.icon_lock, 64).With(_pulse).At(Top, 0, 40),
        _requiredLevelBlock = Row(6, [Note("[win_shop_from_level]"), _requiredLevel]).At(Bottom, 0, 34).Size(180, 32),
        _readyHeader.At(Bottom, 0, 44).Size(176, 60),
    ]).Fill());
}
