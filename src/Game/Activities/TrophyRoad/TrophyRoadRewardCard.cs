namespace Qel.Vo.UI;

/// <summary>One prize of the road: ready, collected, not reached yet or locked without the golden ticket.</summary>
public sealed partial class TrophyRoadRewardCard : Component
{
    const uint ForAll = 0xFFE3B8, ForTicket = 0xE6DBFF, Waiting = 0xFFEFB0, Taken = 0xD9F0B4;
    const float PaleAlpha = .5f, FallSeconds = .4f, FallDepth = 90, FallAngle = 40;

    Enum _type = null!;

    /// <summary>Raised to collect all ready prizes of the road, not only this one.</summary>
    internal event Action? Pressed;

    /// <summary>Raised with the prize when its picture is pressed.</summary>
    internal event Action<SceneObject, Enum>? Asked;

    /// <summary>The middle of the prize's picture, in pixels.</summary>
    internal Vector2 ScreenPlace => _actorIcon.Object.Rect.WorldArea.Centre;

    internal void Setup((Enum Type, int Count) reward)
    {
        _type = reward.Type;
        _actorIcon.SetActorAsync(reward.Type, isStaticOnly: true).Forget();
        _itemCount.Content = $"x{reward.Count}";
        _itemCount.Object.Active = reward.Count > 1;
        _takeButton.Object.Active = false;
    }

    internal void UpdateState(bool isTaken, bool canTake, bool isLocked)
    {
        var hasNews = canTake && !_takeButton.Object.Active;
        (_takeButton.Object.Active, _completeCheck.Active, _lockIcon.Active) = (canTake, isTaken, isLocked);
        _frame.Sprite = canTake ? Art.ui_slot_gold : Art.ui_slot;
        _tint.Colour = isTaken ? Taken : canTake ? Waiting : _isFree ? ForAll : ForTicket;
        _tint.Fill(10, 10, 10, canTake ? 64 : 14);
        // Ends above the button, which takes the prize.
        _prize.Fill(0, 0, 0, canTake ? 60 : 0);
        _actorIcon.At(Centre, 0, canTake ? 6 : 0);
        _group.Alpha = isTaken || isLocked ? PaleAlpha : 1;
        if (hasNews) PopUp();
    }

    /// <summary>Lets the lock fall off after a delay.</summary>
    internal IEnumerator<Wait> UnlockAnimation(float delay)
    {
        yield return Wait.RealSeconds(delay);
        var place = _lockIcon.Position;
        _lockIcon.TurnTo(new(0, 0, -FallAngle), FallSeconds).Unscaled();
        _group.FadeTo(1, FallSeconds).Unscaled();
        yield return _lockIcon.MoveTo(place - new Vector3(0, FallDepth, 0), FallSeconds).Ease(Ease.InBack).Unscaled();
        (_lockIcon.Active, _lockIcon.Position, _lockIcon.Angles) = (false, place, default);
    }

    protected override void OnCreated()
    {
        _takeButton.Click += () => Pressed?.Invoke();
        _prize.Click += () => Asked?.Invoke(Object, _type);
    }

    void PopUp()
    {
        _takeButton.Object.Scale = default;
        new Sequence(_takeButton).Append(_takeButton.ScaleTo(1.2f, .4f)).Append(_takeButton.ScaleTo(.9f, .15f)).Append(_takeButton.ScaleTo(1, .15f)).Unscaled();
    }
}
