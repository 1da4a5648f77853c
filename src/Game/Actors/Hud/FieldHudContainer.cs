using System.Runtime.InteropServices;

namespace Qel.Vo;

/// <summary>Hands out the widgets that stand over things on the field, moves them along, and takes them back when their thing is gone.</summary>
public sealed class FieldHudContainer : Component, ILateFrame
{
    // Under everything that stands round the field.
    const int Order = -10;

    // Of an arrow with its words.
    const float ArrowWidth = 130, ArrowHeight = 92;

    readonly HudPoolSpawnStrategy _spawnStrategy;
    readonly Dictionary<Type, SceneObjectStackPool<HudItem>> _hudPools = [];
    readonly List<HudItem> _activeWidgets = [];
    readonly List<Vector2> _arrowPlaces = [];
    [Inject] internal ScreenPointConverter _screenPointConverter = null!;

    public FieldHudContainer(HudPoolSpawnStrategy spawnStrategy)
    {
        _spawnStrategy = spawnStrategy;
        Object.Attach(new Canvas { Order = Order });
    }

    public T GetHudWidget<T>() where T : HudItem
    {
        if (!_hudPools.TryGetValue(typeof(T), out var pool))
        {
            var template = PathAttributeHelper.LoadTemplateFromResources<T>();
            _hudPools[typeof(T)] = pool = new(() => template().Object, Object);
            pool.SetSpawnStrategy(_spawnStrategy);
        }
        var widget = pool.GetNext();
        _activeWidgets.Add(widget);
        return (T)widget;
    }

    /// <summary>Nothing happens to one that is back already.</summary>
    public void BackToPool(HudItem hudItem)
    {
        if (!_activeWidgets.Remove(hudItem)) return;
        _hudPools[hudItem.GetType()].Return(hudItem);
    }

    public void ReturnHudsForTarget(IHudTarget target)
    {
        foreach (var widget in _activeWidgets.FindAll(widget => widget.Target == target)) BackToPool(widget);
    }

    public bool TargetHaveAnyHud(IHudTarget target)
    {
        foreach (var widget in CollectionsMarshal.AsSpan(_activeWidgets)) if (widget.Target == target) return true;
        return false;
    }

    /// <summary>Whether an arrow at this place of the field would lie over one that is shown.</summary>
    public bool IsArrowNear(Vector3 place) => IsArrowNear(_screenPointConverter.WorldToScreen(place));

    void ILateFrame.OnLateFrame()
    {
        for (var i = 0; i < _activeWidgets.Count; i++)
        {
            var widget = _activeWidgets[i];
            if (!widget.UpdatePosition()) BackToPool(_activeWidgets[i--]);
        }
        ShowArrows();
    }

    // One that would lie over another waits until that is gone.
    void ShowArrows()
    {
        _arrowPlaces.Clear();
        foreach (var widget in _activeWidgets)
        {
            if (widget is not HudArrow arrow) continue;
            // Where it stands, which is not always over its thing.
            var place = arrow.Object.WorldPosition.AsVector2();
            var isShown = !arrow.IsHeldBack && !arrow.HasNothingToShow && !IsArrowNear(place);
            arrow.CanvasGroup.Alpha = isShown ? 1 : 0;
            if (isShown) _arrowPlaces.Add(place);
        }
    }

    bool IsArrowNear(Vector2 place)
    {
        foreach (var other in _arrowPlaces)
            if (Math.Abs(other.X - place.X) < ArrowWidth * Screen.Scale && Math.Abs(other.Y - place.Y) < ArrowHeight * Screen.Scale) return true;
        return false;
    }
}
