namespace Qel.Vo;

/// <summary>Base of the parts of the interface that are shown in one type of place only.</summary>
public abstract class GameSceneUIStateBase : Component
{
    internal SceneObject[] _stateObjects = [];

    public GameSceneUI? Window { get; private set; }

    public void Enable(GameSceneUI window)
    {
        (Enabled, Window) = (true, window);
        UpdateStateObjects();
        OnStateEnabled();
    }

    public void Disable()
    {
        Enabled = false;
        UpdateStateObjects();
        OnStateDisabled();
    }

    public abstract void OnStateEnabled();

    public abstract void OnStateDisabled();

    /// <summary>Called when the quests of the place are known.</summary>
    public virtual void ConfigurateMissions() { }

    void UpdateStateObjects()
    {
        foreach (var part in _stateObjects) part.Active = Enabled;
    }
}
