namespace Engine;

/// <summary>A component that can be dragged. A drag replaces the click of what was pressed.</summary>
public interface IDragged
{
    /// <summary>Whether it can move in this direction.</summary>
    bool Follows(Vector2 way);

    /// <summary>Called when something on it is pressed.</summary>
    void OnTouched();

    /// <summary>Called with the movement in pixels of the screen.</summary>
    void OnDragged(Vector2 pixels);

    /// <summary>Called when the drag ends.</summary>
    void OnLetGo();

    /// <summary>Called when the wheel is turned over it; positive is away from the player.</summary>
    void OnWheel(float notches);
}
