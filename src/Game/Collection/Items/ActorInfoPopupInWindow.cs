namespace Qel.Vo.UI;

/// <summary>Explains one of the things that a window shows.</summary>
public sealed class ActorInfoPopupInWindow : WindowBubble
{
    readonly Text _titleText, _levelText, _descriptionText;

    internal ActorInfoPopupInWindow(Scroll? itemScroll = null) : this(Heading("Poppy").Aligned(Left), Note("Level 4").Aligned(Right), Note("Birds find water and coins in it.").Aligned(Left), itemScroll) { }

    ActorInfoPopupInWindow(Text title, Text level, Text description, Scroll? itemScroll) : base(itemScroll, [Row(12, [title.Grow(), level]), description]) =>
        (_titleText, _levelText, _descriptionText) = (title, level, description);

    /// <summary>Explains a type, and points at a place in pixels.</summary>
    public void SetData(float tileX, Enum type)
    {
        _titleText.Content = ActorsHelpers.GetLocalizedName(type);
        _levelText.Content = ActorsHelpers.GetActorLevelString(type, isFullLabel: true);
        _levelText.Object.Active = !ActorsHelpers.IsLevelZero(type);
        _descriptionText.Content = ActorsHelpers.GetLocalizedDescription(type);
        _descriptionText.Object.Active = _descriptionText.Content != "";
        UpdateElementPosition(tileX);
    }

    /// <summary>All that a press on a thing needs: explains it, next to it.</summary>
    internal void Explain(SceneObject thing, Enum type)
    {
        SetData(thing.Rect.WorldArea.Centre.X, type);
        ShowAt(thing);
    }
}
