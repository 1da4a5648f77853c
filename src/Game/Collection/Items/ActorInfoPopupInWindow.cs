namespace Qel.Vo.UI;

/// <summary>A bubble that explains a thing shown in a window.</summary>
public sealed class ActorInfoPopupInWindow : WindowBubble
{
    readonly Text _titleText, _levelText, _descriptionText;

    internal ActorInfoPopupInWindow(Scroll? itemScroll = null) : this(Heading("Poppy").Aligned(Left), Note("Level 4").Aligned(Right), Note("Birds find water and coins in it.").Aligned(Left), itemScroll) { }

    ActorInfoPopupInWindow(Text title, Text level, Text description, Scroll? itemScroll) : base(itemScroll, [Row(12, [title.Grow(), level]), description]) =>
        (_titleText, _levelText, _descriptionText) = (title, level, description);

    /// <summary>Shows the text for a type. The tip of the bubble points at tileX, in pixels.</summary>
    public void SetData(float tileX, Enum type)
    {
        _titleText.Content = ActorsHelpers.GetLocalizedName(type);
        _levelText.Content = ActorsHelpers.GetActorLevelString(type, isFullLabel: true);
        _levelText.Object.Active = !ActorsHelpers.IsLevelZero(type);
        _descriptionText.Content = ActorsHelpers.GetLocalizedDescription(type);
        _descriptionText.Object.Active = _descriptionText.Content != "";
        UpdateElementPosition(tileX);
    }

    /// <summary>Shows the bubble for a type next to the pressed thing.</summary>
    internal void Explain(SceneObject thing, Enum type)
    {
        SetData(thing.Rect.WorldArea.Centre.X, type);
        ShowAt(thing);
    }
}
