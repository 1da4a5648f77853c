namespace Qel.Vo.UI;

/// <summary>Offers an extra for a chest, for crystals.</summary>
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
        // When crystals are missing, closes this window, since SubtractResource opens the store.
        if (purse[ResourceType.Crystal] < told.Cost) UIManager.Instance.Hide();
        if (!purse.SubtractResource(ResourceType.Crystal, told.Cost)) return;
        UIManager.Instance.Hide();
        told.OnBuyClick();
    }

    protected override void OnCreated() => _buyButton.Click += Buy;
}
