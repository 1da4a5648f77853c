namespace Qel.Vo.UI;

/// <summary>Sells something more for a chest.</summary>
[Window("Ui/ChestBoostWindow", WindowType.Popup, 0)]
public sealed partial class ChestBoostWindow : Window
{
    ChestBoostWindowArgs Told => (ChestBoostWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        Object.Index = int.MaxValue;
        _chestImage.Sprite = Told.ChestSprite;
        _costText.ShowPrice(ResourceType.Crystal, Told.Cost);
    }

    public void Buy()
    {
        var (told, purse) = (Told, PlayerProfile.Instance.ResourcesModel);
        // The store opens in its place.
        if (purse[ResourceType.Crystal] < told.Cost) UIManager.Instance.Hide();
        if (!purse.SubtractResource(ResourceType.Crystal, told.Cost)) return;
        UIManager.Instance.Hide();
        told.OnBuyClick();
    }

    protected override void OnCreated() => _buyButton.Click += Buy;
}
