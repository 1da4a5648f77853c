namespace Qel.Vo;

/// <summary>Points from the edge of the screen to what is out of sight.</summary>
public sealed partial class ArrowCompassController : Component, ILateFrame
{
    readonly Dictionary<SceneObject, ArrowCompass> _arrowCompasses = [];
    readonly Dictionary<GlobalEnums.ArrowCompassType, SceneObjectStackPool<ArrowCompass>> compassStackPools;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;

    /// <summary>Something on the field that is to be pressed: arrows stand beside it.</summary>
    internal Component? KeptClear { get; set; }

    /// <summary>Nothing when the target has an arrow already.</summary>
    public ArrowCompass? RegisterTarget(SceneObject target, GlobalEnums.ArrowCompassType type)
    {
        if (_arrowCompasses.ContainsKey(target)) return null;
        var arrow = _arrowCompasses[target] = compassStackPools[type].GetNext();
        arrow.SetTarget(target, _borderRect, _cameraBehaviour);
        arrow.UpdateCompass(TutorialTarget.AreaOf(KeptClear));
        return arrow;
    }

    public void RemoveTarget(SceneObject target, GlobalEnums.ArrowCompassType type)
    {
        if (!_arrowCompasses.TryGetValue(target, out var arrow) || !arrow.IsAlive()) return;
        _arrowCompasses.Remove(target);
        compassStackPools[type].Return(arrow);
    }

    // After the camera has moved.
    void ILateFrame.OnLateFrame()
    {
        var taken = TutorialTarget.AreaOf(KeptClear);
        foreach (var arrow in _arrowCompasses.Values) arrow.UpdateCompass(taken);
    }
}
