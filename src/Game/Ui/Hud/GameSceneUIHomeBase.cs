namespace Qel.Vo;

/// <summary>The interface for the camp and trips. Their shop button also shows a hint when the purse is full.</summary>
public abstract class GameSceneUIHomeBase : GameSceneUIStateBase
{
    internal ButtonWidget _shopButton = null!;
    internal ShopButtonHint _shopButtonHint = null!;

    public override void OnStateEnabled()
    {
        this.On<AnalyticResourceOverflowEvent>(OnResourceOverflow);
        _shopButton.Object.Active = true;
        _shopButton.Click += OnButtonShop;
    }

    public override void OnStateDisabled()
    {
        _shopButton.Object.Active = false;
        _shopButton.Click -= OnButtonShop;
    }

    static void OnButtonShop() => UIManager.Instance.Show<ShopWindow>();

    void OnResourceOverflow(AnalyticResourceOverflowEvent e)
    {
        string? key = e.ResourceType switch
        {
            ResourceType.Coin or ResourceType.MadagascarCoin or ResourceType.AtlantisCoin => "[ui_shop_button_spend_coins_hint]",
            ResourceType.Stone or ResourceType.MadagascarStone or ResourceType.AtlantisStone => "[ui_shop_button_spend_bricks_hint]",
            _ => null,
        };
        if (key != null) _shopButtonHint.ShowHint(LocalizationManager.Instance.Translate(key));
    }
}
