namespace Engine;

/// <summary>Takes over a press that has moved; what was pressed then gets no click.</summary>
interface IDragged
{
    /// <summary>Whether it can move this way.</summary>
    bool Follows(Vector2 way);

    /// <summary>Something on it was pressed.</summary>
    void OnTouched();

    /// <summary>Moved by pixels of the screen.</summary>
    void OnDragged(Vector2 pixels);

    /// <summary>Released.</summary>
    void OnLetGo();

    /// <summary>The wheel was turned over it; away from the player is more than 0.</summary>
    void OnWheel(float notches);
}
