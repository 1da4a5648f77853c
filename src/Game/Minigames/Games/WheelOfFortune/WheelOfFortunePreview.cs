using Minigames.Api;

namespace WheelOfFortune;

/// <summary>Turns the wheel for show until the game begins.</summary>
public sealed class WheelOfFortunePreview : MinigamePreview
{
    const float TurnSeconds = 2, RestSeconds = .4f, LastSeconds = 5;

    readonly WheelView _view;

    internal WheelOfFortunePreview(WheelView view, params SceneObject[] hidden) : base(hidden) => _view = view;

    protected override void OnEnabled() => Run(Demonstrate());

    protected override void OnDisabled() => Tween.KillAll(_view);

    IEnumerator<Wait> Demonstrate()
    {
        while (_selector is { EventConfig.Delay: > LastSeconds })
        {
            yield return _view.Turn(Chance.Whole(0, WheelView.Sectors), TurnSeconds);
            yield return Wait.RealSeconds(RestSeconds);
        }
    }
}
