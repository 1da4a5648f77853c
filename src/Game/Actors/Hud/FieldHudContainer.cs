using System.Runtime.InteropServices;

namespace Qel.Vo;

/// <summary>Manages the widgets over things on the field. They follow their thing, and return to their pool when it is gone.</summary>
public sealed class FieldHudContainer : Component, ILateFrame
{
    // Draws the widgets below all interface around the field.
    const int Order = -10;

    readonly HudPoolSpawnStrategy _spawnStrategy;
    readonly Dictionary<Type, SceneObjectStackPool<HudItem>> _hudPools = [];
    readonly List<HudItem> _activeWidgets = [];
    readonly List<Box> _taken = [];
    [Inject] internal ScreenPointConverter _screenPointConverter = null!;
    [Inject] internal GameplayHints? _gameplayHints;

    public FieldHudContainer(HudPoolSpawnStrategy spawnStrategy)
    {
        _spawnStrategy = spawnStrategy;
        Object.Attach(new Canvas { Order = Order });
    }

    /// <summary>The parts of the HUD behind which no arrow is shown.</summary>
    internal SceneObject[] Covers { get; set; } = [];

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

    /// <summary>Returns a widget. Does nothing when it is already in the pool.</summary>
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

    /// <summary>Whether an arrow at this place would cover a visible one, a hint or a question.</summary>
    public bool IsArrowNear(Vector3 place) => IsTaken(HudArrow.SpaceAt(_screenPointConverter.WorldToScreen(place)));

    void ILateFrame.OnLateFrame()
    {
        for (var i = 0; i < _activeWidgets.Count; i++)
        {
            var widget = _activeWidgets[i];
            if (!widget.UpdatePosition()) BackToPool(_activeWidgets[i--]);
        }
        ShowArrows();
    }

    // An arrow stays hidden while it would cover another one, a hint or a question, or lie behind buttons.
    void ShowArrows()
    {
        _taken.Clear();
        if (_gameplayHints != null)
            foreach (var sentence in _gameplayHints.Sentences) _taken.Add(OnScreen(sentence.Text.Bounds));
        foreach (var widget in _activeWidgets)
            if (widget.KeptClear is { } area) _taken.Add(area);
        foreach (var widget in _activeWidgets)
        {
            if (widget is not HudArrow arrow) continue;
            var space = arrow.Space;
            var isShown = !arrow.IsHeldBack && !arrow.HasNothingToShow && !arrow.IsBehind(Covers) && !IsTaken(space);
            arrow.CanvasGroup.Alpha = isShown ? 1 : 0;
            if (isShown) _taken.Add(space);
        }
    }

    Box OnScreen(Box world) => new(_screenPointConverter.WorldToScreen(new(world.Min, 0)), _screenPointConverter.WorldToScreen(new(world.Max, 0)));

    bool IsTaken(Box space)
    {
        foreach (var other in _taken) if (other.Overlaps(space)) return true;
        return false;
    }
}
