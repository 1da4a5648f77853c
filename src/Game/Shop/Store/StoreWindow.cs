namespace Qel.Vo;

/// <summary>Sells crystals. It opens wherever they are short, and closes there again.</summary>
[Window("Ui/StoreWindow", WindowType.Window, 0)]
public sealed partial class StoreWindow : Window, IPurchaseWindow
{
    const float CardSeconds = .3f, NextCard = .04f;

    /// <summary>What is seen, in order.</summary>
    public IEnumerable<StoreItemCard> Cards => _cards.Children.ToArray().Where(card => card.Active).Select(card => card.Find<StoreItemCard>()!);

    public override void UpdateWindow()
    {
        _adCard.Setup();
        foreach (var card in Cards) card.SetStoreWindowArgs(Arguments as StoreWindowArgs);
        _glowAnimator.Init(Cards.Select(card => card.Object.FindBelow<CardGlow>()!));
    }

    /// <summary>Nothing is bought twice while it closes.</summary>
    public void AfterPurchaseCallback() => _locker.Interactable = false;

    public void Cover()
    {
        foreach (var card in Cards) card.Cover();
    }

    public IEnumerator<Wait> CardsFlipping(bool isShowing)
    {
        _locker.Interactable = false;
        yield return Wait.For([.. Cards.Select((card, i) => isShowing ? card.ShowAnim(i * NextCard, CardSeconds) : card.HideAnim(i * NextCard, CardSeconds))]);
        _locker.Interactable = isShowing;
    }

    protected override void OnEnabled()
    {
        TimeController.PauseTime();
        GameplayLockController.ActivateLock(GameLock.AnimationOnField);
    }

    protected override void OnDisabled()
    {
        GameplayLockController.RemoveLock(GameLock.AnimationOnField);
        TimeController.ResumeTime();
    }
}
