using System.Diagnostics.CodeAnalysis;

namespace Qel.Vo;

/// <summary>Puts frames round selected actors.</summary>
public sealed class ActorSelectionController : Component, ILateFrame
{
    const int FramesAhead = 10;
    const float TapSoundPause = .25f;

    readonly SceneObjectStackPool<ActorSelectionContainer> _selectionPool;
    readonly Dictionary<Actor, ActorSelectionContainer> _selectedActors = [];
    readonly BirdVoices _voices = new();
    double _lastTap = double.NegativeInfinity;

    public ActorSelectionController()
    {
        _selectionPool = new(() => new ActorSelectionContainer(), Object);
        SelectionVisualPool = new(() => new ActorSelectionVisual(), Object);
        DraggedActorSelection = new(this);
    }

    [Inject] public IPlaygroundLayersContainer Core { get; internal set; } = null!;
    [Inject] internal ICellConverter _cellConverter = null!;

    public SceneObjectStackPool<ActorSelectionVisual> SelectionVisualPool { get; }
    public DraggedActorSelection DraggedActorSelection { get; }

    /// <summary>Adds a frame during a drag. False when nothing is dragged or the actor already has a frame.</summary>
    public bool TryAddNewActorSelection(Actor actorToSelect, [NotNullWhen(true)] out ActorSelectionContainer? selection)
    {
        selection = null;
        if (!DraggedActorSelection.IsDragging || _selectedActors.ContainsKey(actorToSelect)) return false;
        _selectedActors[actorToSelect] = selection = _selectionPool.GetNext();
        selection.Configurate(actorToSelect, this, _cellConverter);
        return true;
    }

    public void RemoveActorSelection(Actor actor)
    {
        if (!_selectedActors.Remove(actor, out var selection) || !selection.IsAlive()) return;
        selection.Clear();
        _selectionPool.Return(selection);
    }

    public void ClearAllSelected()
    {
        foreach (var actor in _selectedActors.Keys.ToArray()) RemoveActorSelection(actor);
        DraggedActorSelection.StopDrag();
    }

    void ILateFrame.OnLateFrame() => DraggedActorSelection.Tick();

    protected override void OnStarted()
    {
        _selectionPool.AddItems(FramesAhead);
        this.On<OnBeginDragActor>(OnBeginDrag);
        this.On<OnEndDragActor>(OnEndDrag);
        this.On<ActorDeselectEvent>(e => RemoveActorSelection(e.Actor));
        this.On<ActorDeleteEvent>(e => RemoveActorSelection(e.Actor));
    }

    void OnBeginDrag(OnBeginDragActor e)
    {
        if (!e.TargetActor.IsAlive()) return;
        if (Clock.Seconds - _lastTap > TapSoundPause) GlobalEnums.OneShotSoundType.ObjectSelection.Play();
        _lastTap = Clock.Seconds;
        if (e.TargetActor is ActorAnimal bird) _voices.Speak(bird.DataDynamic!.ObjectType);
    }

    void OnEndDrag(OnEndDragActor e)
    {
        if (e.Dragged == null)
        {
            DraggedActorSelection.StopDrag();
            return;
        }
        DraggedActorSelection.AdditionalSelection.Reset();
        RemoveActorSelection(e.Dragged);
    }
}
