namespace Engine;

/// <summary>One part that the pointer is over, and one that it holds.</summary>
sealed class Pointed
{
    SceneObject? _over;

    /// <summary>What listens under the pointer now.</summary>
    internal SceneObject? Under { get; set; }

    /// <summary>What was pressed and not yet let go.</summary>
    internal SceneObject? Pressed { get; private set; }

    internal void Reset() => (_over, Under, Pressed) = (null, null, null);

    internal void Follow(Touch touch, bool isTouched, bool mayClick = true)
    {
        if (Under != _over)
        {
            Tell(_over, touch, (part, touch) => part.OnPointerLeft(touch));
            Tell(_over = Under, touch, (part, touch) => part.OnPointerEnter(touch));
        }
        if (!isTouched) return;
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                Tell(Pressed = Under, touch, (part, touch) => part.OnPointerDown(touch));
                break;
            case TouchPhase.Moved or TouchPhase.Resting:
                if (Pressed == Under) Tell(Pressed, touch, (part, touch) => part.OnPointerHeld(touch));
                break;
            default:
                var clicked = mayClick && touch.Phase == TouchPhase.Ended && Pressed == Under ? Pressed : null;
                LetGo(touch);
                Tell(clicked, touch, (part, touch) => part.OnPointerClick(touch));
                break;
        }
    }

    /// <summary>Released, or taken over by a drag.</summary>
    internal void LetGo(Touch touch)
    {
        var pressed = Pressed;
        Pressed = null;
        Tell(pressed, touch, (part, touch) => part.OnPointerUp(touch));
    }

    // All components of the object hear it; any of them may change it.
    static void Tell(SceneObject? part, Touch touch, Action<ITouched, Touch> call)
    {
        for (var i = 0; i < part?.Components.Length; i++)
        {
            if (part.Components[i] is not ITouched touched || !part.Components[i].IsRunning) continue;
            try { call(touched, touch); }
            catch (Exception e) { Log.Error(e); }
        }
    }
}
