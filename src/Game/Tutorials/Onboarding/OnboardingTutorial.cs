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
        _saveListener.StartSaveProcess(true).Forget();
    }

    protected TutorialStepAction LookAt(Cell cell) => Do(() => _cameraBehaviour.FocusAtPosition(_cellConverter.CellToWorld(cell), LookSeconds, 0));

    protected bool Stands(ActorStaticType type, params Cell[] cells) =>
        Array.TrueForAll(cells, cell => _layersContainer.ActorsLayer.GetStaticActorAt(cell) is { } thing && thing.IsAvailableToAction() && type.Equals(thing.Data?.CurType));

    /// <summary>All things of these kinds that can be used now.</summary>
    protected IEnumerable<ActorStatic> Things(params ActorStaticType[] types) =>
        _layersContainer.ActorsLayer.StaticActors.Where(thing => thing.Data?.CurType is ActorStaticType type && types.Contains(type) && thing.IsAvailableToAction());

    /// <summary>Without those that have an arrow already because they are new.</summary>
    protected Func<IEnumerable<ActorStatic>> Unmarked(Func<IEnumerable<ActorStatic>> things) => () => things().Where(thing => !_fieldHudContainer.TargetHaveAnyHud(thing));

    protected ActorAnimal? Bird() => _layersContainer.ActorsLayer.DynamicActors.OfType<ActorAnimal>().FirstOrDefault();

    /// <summary>Ends the step, and then opens the zone whose sign is ready.</summary>
    protected void OpenZone()
    {
        var sign = TutorialTarget.ReadySign();
        _tutorialController.NextStep();
        sign?.TargetButton.Press();
    }
}
