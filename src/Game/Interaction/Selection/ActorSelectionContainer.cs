namespace Qel.Vo;

/// <summary>The frame round one actor, drawn on the cells that it covers.</summary>
public sealed partial class ActorSelectionContainer : Component, ILateFrame
{
    const float Bob = 9, BobSeconds = .45f, HeightOfArrow = .9f;

    readonly List<ActorSelectionVisual> _selectionVisuals = [];
    SortingGroup _sortingGroup;
    WorldCanvas _canvas;
    SceneObject _arrow;
    Text _pointerLabel;
    ActorSelectionController _selectionController = null!;
    ICellConverter _cellConverter = null!;
    bool _isFollowTarget;

    public SortingGroup SortingGroup => _sortingGroup;
    public Actor? CurActor { get; private set; }

    public void Configurate(Actor actor, ActorSelectionController selectionController, ICellConverter cellConverter)
    {
        (CurActor, _selectionController, _cellConverter, _isFollowTarget) = (actor, selectionController, cellConverter, false);
        _sortingGroup.Layer = SortingLayers.Healing;
        _canvas.Object.Active = false;
        // Things lean towards each other before a merge; their frames stay on the land.
        Object.WorldPosition = actor is ActorStatic ? actor.WorldPosition : actor.TransformPosition;
    }

    public void SetVisualState(SelectionVisualState visualState)
    {
        Clear();
        HashSet<Cell> form = [default, .. (CurActor as ActorStatic)?.ActorForm.BaseForm ?? []];
        foreach (var offset in form)
        {
            var piece = _selectionController.SelectionVisualPool.GetNext();
            piece.Object.MoveUnder(Object);
            piece.Object.Position = _cellConverter.CellToWorld(offset) - _cellConverter.CellToWorld(default);
            piece.Configurate(offset, form, CurActor!);
            _selectionVisuals.Add(piece);
        }
        RefreshVisualState(visualState);
    }

    public void RefreshVisualState(SelectionVisualState visualState)
    {
        foreach (var piece in _selectionVisuals) piece.SetVisual(visualState);
    }

    /// <summary>Shows an arrow with the name of the work that the held bird would do here.</summary>
    public void SetPossibleCollect(string label)
    {
        _canvas.Object.Active = true;
        _canvas.Object.WorldPosition = CurActor!.HudItemWorldPosition + new Vector3(0, HeightOfArrow, 0);
        _pointerLabel.Content = LocalizationManager.Instance.Translate(label);
        Tween.KillAll(_arrow);
        _arrow.Position = default;
        _arrow.MoveTo(new(0, Bob, 0), BobSeconds).Ease(Ease.InOutSine).Swing();
    }

    public void StartTargetFollow() => _isFollowTarget = true;

    public void Clear()
    {
        foreach (var piece in _selectionVisuals) _selectionController.SelectionVisualPool.Return(piece);
        _selectionVisuals.Clear();
    }

    void ILateFrame.OnLateFrame()
    {
        if (_isFollowTarget && CurActor.IsAlive()) Object.WorldPosition = CurActor.TransformPosition;
    }

    protected override void OnDisabled()
    {
        Tween.KillAll(_arrow);
        CurActor = null;
    }
}
