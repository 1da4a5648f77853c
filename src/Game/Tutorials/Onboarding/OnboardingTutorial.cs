using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>A lesson of the first hours in the camp. It begins where the field stands, so it can be broken off at any moment.</summary>
public abstract class OnboardingTutorial(ContextTutors lesson) : Tutorial
{
    const float LookSeconds = .5f;

    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    [Inject] internal SaveListenerBase _saveListener = null!;
    [Inject] internal FieldHudContainer _fieldHudContainer = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal IPlaygroundLayersContainer _layersContainer = null!;

    public override bool IsSkippable => true;

    public override void OnLearned()
    {
        PlayerProfile.Instance.TutorialModel.SetTutorCompleted(lesson);
        new OnboardingUIConditionUpdateEvent(false).Invoke();
        _saveListener.StartSaveProcess(true).Forget();
    }

    protected TutorialStepAction LookAt(Cell cell) => Do(() => _cameraBehaviour.FocusAtPosition(_cellConverter.CellToWorld(cell), LookSeconds, 0));

    protected TutorialStepAction LookAtThing(Func<Component?> thing) => Do(() =>
    {
        if (thing() is { } seen) _cameraBehaviour.FocusAtPosition(seen.Object.WorldPosition, LookSeconds, 0);
    });

    protected bool Stands(ActorStaticType type, params Cell[] cells) =>
        Array.TrueForAll(cells, cell => _layersContainer.ActorsLayer.GetStaticActorAt(cell) is { } thing && thing.IsAvailableToAction() && type.Equals(thing.Data?.CurType));

    /// <summary>All things of these kinds that can be used now.</summary>
    protected IEnumerable<ActorStatic> Things(params ActorStaticType[] types) =>
        _layersContainer.ActorsLayer.StaticActors.Where(thing => thing.Data?.CurType is ActorStaticType type && types.Contains(type) && thing.IsAvailableToAction());

    /// <summary>Without those that have an arrow already because they are new.</summary>
    protected Func<IEnumerable<ActorStatic>> Unmarked(Func<IEnumerable<ActorStatic>> things) => () => things().Where(thing => !_fieldHudContainer.TargetHaveAnyHud(thing));

    protected ActorAnimal? Bird() => _layersContainer.ActorsLayer.DynamicActors.OfType<ActorAnimal>().FirstOrDefault();

    protected IEnumerable<ActorStatic> Drops() => Things(water_1, water_2, water_3);
    protected ActorStatic? Clover() => Things(Plant_2).FirstOrDefault();

    /// <summary>Arrows at drops, or at the clover that holds them, until the land is wet.</summary>
    protected TutorialChain Water(Func<bool> isWet) =>
        Together(Point(Unmarked(Drops), "[ui_tap_tap_label]"), Point(Unmarked(IdleClover), "[ui_double_tap_label]"), Until(isWet));

    /// <summary>Ends the step, and then opens the zone whose sign is ready.</summary>
    protected void OpenZone()
    {
        var sign = TutorialTarget.ReadySign();
        _tutorialController.NextStep();
        sign?.TargetButton.Press();
    }

    IEnumerable<ActorStatic> IdleClover() => Drops().Any() || Clover() is not { } clover || BaseAnimalController.Instance?.IsCollectingPossible(clover) != true ? [] : [clover];
}
