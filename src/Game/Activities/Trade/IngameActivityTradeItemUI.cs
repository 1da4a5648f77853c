namespace Qel.Vo.UI;

/// <summary>One of the things that a trip needs. A press shows how it is made.</summary>
public sealed class IngameActivityTradeItemUI : Component
{
    readonly Text _itemName = Heading("Poppy").Aligned(Left), _itemLevel = Note("Level 4").Aligned(Left), _itemCount = Heading("1 / 3");
    readonly ActorUI _actorIcon = new ActorUI().Size(58, 58);
    readonly SceneObject _completeCheck = Icon(Art.ui_check, 42);
    readonly Picture _frame;
    readonly CardGlow _glow = new();
    IngameActivityTradeItem _ingameActivity = null!;
    bool _isTradeDone;

    internal IngameActivityTradeItemUI()
    {
        _frame = Framed(Art.ui_slot, 24, [_actorIcon.At(Centre, 0, -2)]).Size(72, 74);
        Build(Touch([Framed(Art.ui_box, 24, [Row(12, [
            _frame, Column(0, [_itemName, _itemLevel]).Grow(), _itemCount, _completeCheck,
        ]).Fill(8, 3, 20, 7)]).Fill()]).Height(84).With(_glow));
    }

    /// <summary>Raised when the row is pressed.</summary>
    internal event Action<IngameActivityTradeItemUI>? Asked;

    internal Enum Type => _ingameActivity.ActorType.CurType!;

    internal void Configurate(IngameActivityTradeItem ingameActivityTradeItem)
    {
        (_ingameActivity, _isTradeDone) = (ingameActivityTradeItem, ingameActivityTradeItem.IsTradeDone);
        (_itemName.Content, _itemLevel.Content) = (ActorsHelpers.GetLocalizedName(Type), ActorsHelpers.GetActorLevelString(Type, isFullLabel: true));
        _actorIcon.SetActorAsync(Type, false).Forget();
        UpdateTrade();
    }

    /// <summary>Updates the count. The row glows when it has just been completed.</summary>
    internal void UpdateTrade()
    {
        var isDone = _ingameActivity.IsTradeDone;
        _itemCount.Content = QuestBase.ProgressText(_ingameActivity.Progress, _ingameActivity.NededCount);
        (_completeCheck.Active, _itemCount.Object.Active) = (isDone, !isDone);
        _frame.Sprite = isDone ? Art.ui_slot_gold : Art.ui_slot;
        if (isDone && !_isTradeDone)
        {
            _glow.Play();
            GlobalEnums.OneShotSoundType.MergeObjects.PlayOnce();
        }
        _isTradeDone = isDone;
    }

    protected override void OnCreated() => Object.Find<ButtonWidget>()!.Click += () => Asked?.Invoke(this);
}
