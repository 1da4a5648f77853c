namespace Qel.Vo.UI;

/// <summary>Tints a price while the player cannot pay it.</summary>
sealed class PriceTag : Component
{
    const uint White = 0xFFFFFF, TooMuch = 0xFFC0B0;

    ResourceType _currency;
    int _price;

    internal void Show(ResourceType currency, int price, string free)
    {
        (_currency, _price) = (currency, price);
        Object.Find<Text>()!.Content = price == 0 && free != "" ? free : ResourceItem.Amount(price);
        Tint();
    }

    internal static uint ColourOf(int price, int owned) => owned >= price ? White : TooMuch;

    protected override void OnEnabled()
    {
        this.On<ResourceUpdateEvent>(_ => Tint());
        this.On<OnEnergyChanged>(_ => Tint());
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);

    internal void Tint()
    {
        if (Object.FindUp<ButtonFace>() is not { IsPale: true }) Object.Find<Text>()!.Colour = ColourOf(_price, PlayerProfile.Instance.ResourcesModel[_currency]);
    }
}
