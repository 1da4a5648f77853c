namespace Qel.Vo;

/// <summary>Shows over a tapped thing what it will give and when. The next press hides it.</summary>
public sealed partial class OnTapPopup : Component, IFrame
{
    const float SPAWN_ANIMATION_TIME = .1f, HIDE_ANIMATION_TIME = .2f, SPAWN_ANIMATION_BOUNCE_TIME = .04f, BounceScale = 1.15f, Gap = .8f;

    readonly SceneObject _root, _bubble;
    readonly Text _nameText, _timerText;
    readonly ActorUI _actorUI;
    int _currentSeconds;
    float _width = LeastWidth;

    public bool IsEnabled => _root.IsAwake;

    public void Show(Actor actor, Enum objectType, int seconds)
    {
        var top = actor.ActorVisual?.Bounds is { } seen ? new Vector3(seen.Centre.X, seen.Max.Y, 0) : actor.TransformPosition;
        // The popup also stays above the thing's thought bubble.
        if (actor.Object.FindBelow<ItemReadyPopup>(asleepToo: false) is { } thought) top.Y = Math.Max(top.Y, thought.Top);
        Object.WorldPosition = top + new Vector3(0, Gap, 0);
        _nameText.Content = ActorsHelpers.GetLocalizedName(objectType);
        _bubble.Size(_width = Math.Max(LeastWidth, _nameText.Measure().X + BesideName), Height);
        _actorUI.SetActorAsync(objectType, true).Forget();

        Tween.KillAll(_root);
        (_root.Active, _root.Scale) = (true, Vector3.Zero);
        KeepInView();
        new Sequence(_root)
            .Append(_root.ScaleTo(1, SPAWN_ANIMATION_TIME))
            .Append(_root.ScaleTo(BounceScale, SPAWN_ANIMATION_BOUNCE_TIME))
            .Append(_root.ScaleTo(1, SPAWN_ANIMATION_BOUNCE_TIME));
        EventObserversDisposer.ClearEventObservers(this);
        this.On<TimeTickEvent>(_ => CountDown());
        _currentSeconds = seconds;
        CountDown();
    }

    public void Hide()
    {
        EventObserversDisposer.ClearEventObservers(this);
        if (!this.IsAlive() || !_root.Active) return;
        Tween.KillAll(_root);
        _root.ScaleTo(0, HIDE_ANIMATION_TIME).OnComplete(() => _root.Active = false);
    }

    void IFrame.OnFrame()
    {
        if (IsEnabled && Input.Touches is [{ Phase: TouchPhase.Began }, ..]) Hide();
    }

    // At a side of the window the bubble moves in, and its tip stays over the thing; at the top all of it comes down below the counters.
    void KeepInView()
    {
        var (view, place, size) = (Camera.Main!.View, Object.WorldPosition, Object.Rect.WorldArea.Size);
        var (unit, mostShift) = (size.X / LeastWidth, _width / 2 - TipRoom);
        var reach = Math.Max(0, (view.Size.X - _width * unit) / 2);
        var shift = (Math.Clamp(place.X, view.Centre.X - reach, view.Centre.X + reach) - place.X) / unit;
        _bubble.Rect.Offset = new(Math.Clamp(shift, -mostShift, mostShift), 0);
        var top = view.Max.Y - Counters * Screen.Scale / Screen.Size.Y * view.Size.Y;
        Object.WorldPosition = place with { Y = Math.Min(place.Y, top - size.Y / 2) };
    }

    void CountDown()
    {
        _currentSeconds--;
        _timerText.Content = TimeController.SecondsToHMSString(_currentSeconds, TimeController.TimeFormat.DependsOnTimeClamped);
        if (_currentSeconds < 1) Hide();
    }
}
