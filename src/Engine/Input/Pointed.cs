namespace Engine;

/// <summary>Tracks the object under the pointer and the pressed one, and tells them what happens.</summary>
sealed class Pointed
{
    SceneObject? _over;

    /// <summary>The object under the pointer that receives touches.</summary>
    internal SceneObject? Under { get; set; }

    /// <summary>The object that is being pressed.</summary>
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

    /// <summary>Ends the press, because of a release or a drag.</summary>
    internal void LetGo(Touch touch)
    {
        var pressed = Pressed;
        Pressed = null;
        Tell(pressed, touch, (part, touch) => part.OnPointerUp(touch));
    }

    // Tells all components of the object, any of which may change it.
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
