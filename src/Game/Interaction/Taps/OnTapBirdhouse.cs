namespace Qel.Vo;

/// <summary>Releases one more bird while the field has room for birds.</summary>
public sealed class OnTapBirdhouse : OnTapAction
{
    [Inject] internal AnimalFieldLimitManager? _animalFieldLimit;
    [Inject] internal TutorialManager? _tutorialManager;

    public override bool IsSelectionReset => House is { IsHaveWaitAnimals: true };

    ActorBirdhouse? House => Target as ActorBirdhouse;

    public override bool Launch()
    {
        if (House is not { IsHaveWaitAnimals: true } house) return true;
        if (_animalFieldLimit?.TryIncreaseLimit() != false)
        {
            house.ReleaseNextAnimal();
            return true;
        }
        if (_tutorialManager is { IsAnyTutorialNow: false }) _tutorialManager.StartTutorial(ContextTutors.BirdOnFieldLimitReachedTapOnBirdhouse);
        Log.Info("Max limit reached");
        return true;
    }
}
