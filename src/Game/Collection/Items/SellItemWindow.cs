namespace Qel.Vo;

/// <summary>Asks before a valuable thing is sold.</summary>
[Window("Ui/SellItemWindow", WindowType.Popup, 0)]
public sealed partial class SellItemWindow : Window
{
    const string TitleKey = "[sell_item_title]";

    SellItemWindowArgs Told => (SellItemWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        var type = GetActorTypeFromIcon(Told.ActorData);
        var name = ActorsHelpers.GetLocalizedName(Told.ActorData);
        _title.Content = Localization.Translate(TitleKey, Told.OwnName == "" ? name : Told.OwnName);
        _name.Content = name;
        _coin.Sprite = BottomInfoPanel.CoinHere;
        _price.Content = ResourceItem.Amount(BottomInfoPanel.GetSellPrice(Told.ActorData));
        _description.Content = ActorsHelpers.GetLocalizedDescription(type);
        _description.Object.Active = !string.IsNullOrWhiteSpace(_description.Content);
        _actor.SetActorAsync(type, true).Forget();
    }

    /// <summary>The type whose icon is shown. For a nest it depends on the eggs inside.</summary>
    public static Enum GetActorTypeFromIcon(ActorItemData data)
    {
        if (data.CurType is not ActorStaticType.Nest || data is not StaticSpawnerItemData { SpawnList: [var egg, ..] eggs }) return data.CurType;
        return eggs.TrueForAll(other => other == egg) ? egg.GetNestType() : ActorStaticType.Random_nest;
    }

    protected override void OnCreated()
    {
        _sellButton.Click += SellActor;
        _cancelButton.Click += Close;
    }

    void SellActor()
    {
        var sell = Told.SellAction;
        UIManager.Instance.Hide();
        sell();
    }

    static void Close() => UIManager.Instance.Hide();
}
