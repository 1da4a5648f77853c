using Minigames.Scripts;
using MiniGames.UI;

namespace Minigames.Api;

/// <summary>Shows a demonstration and the remaining time in place of the buttons, until the turn of the game begins.</summary>
public class MinigamePreview : Component, IFrame
{
    const string AvailableEventInId = "new_event_available_in_id";

    readonly Text _eventAvailableInText = Label(""), _timer = Label("", 36);
    readonly SceneObject[] _hidden;
    protected MinigameSelector? _selector;

    /// <summary>The preview hides these parts of the game while it is shown.</summary>
    internal MinigamePreview(params SceneObject[] hidden)
    {
        _hidden = hidden;
        Build(Column(0, [_eventAvailableInText.Height(30), _timer.Height(50)]).Hidden());
    }

    public virtual void SetSelector(MinigameSelector selector)
    {
        _selector = selector;
        ElementsVisibility(!selector.IsEventStarted);
    }

    public virtual void Activate(MinigameSelector selector) => SetSelector(selector);

    public virtual void Deactivate() => ElementsVisibility(false);

    public virtual void UpdateLocalization() => _eventAvailableInText.Content = ApiInstance.Instance.Api.GetLocalizedText(AvailableEventInId);

    public void ElementsVisibility(bool isPreview)
    {
        Object.Active = isPreview;
        foreach (var part in _hidden) part.Active = !isPreview;
    }

    void IFrame.OnFrame()
    {
        if (_selector != null) _timer.Content = MinigameSelector.TimeLeft(_selector.EventConfig.Delay);
    }
}
