namespace Qel.Vo;

/// <summary>Switches off the objects outside the camera's view.</summary>
public sealed class CullingManager : Component, ILateFrame
{
    readonly CameraCullingHandler _handler = new();
    readonly ICuller _tileCuller, _staticCuller;
    bool _activated;

    public CullingManager() => (_tileCuller, _staticCuller) = (new Culler(_handler, 3, 3), new Culler(_handler, 8, 8));

    public static CullingManager? Instance { get => field.IsAlive() ? field : null; private set; }

    public void RegisterTile(ICullable cullable) => _tileCuller.Register(cullable);

    public void DeregisterTile(ICullable cullable) => _tileCuller.Deregister(cullable);

    /// <summary>Call when the object has moved.</summary>
    public void UpdateTile(ICullable cullable)
    {
        DeregisterTile(cullable);
        RegisterTile(cullable);
    }

    public void RegisterStatic(ICullable cullable) => _staticCuller.Register(cullable);

    public void DeregisterStatic(ICullable cullable) => _staticCuller.Deregister(cullable);

    /// <summary>From now on, objects are switched on and off as the camera moves.</summary>
    public void Activate() => _activated = true;

    public void ForceUpdate() => Update(ignoreTolerance: true);

    void ILateFrame.OnLateFrame()
    {
        if (_activated) Update(ignoreTolerance: false);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnDisabled() => _activated = false;

    void Update(bool ignoreTolerance)
    {
        if (!_handler.PreUpdate(ignoreTolerance)) return;
        _tileCuller.Update();
        _staticCuller.Update();
    }
}
