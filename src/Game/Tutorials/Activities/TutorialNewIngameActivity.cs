using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>A trip is offered: here is what takes the player there, and what to pack for it.</summary>
public sealed class TutorialNewIngameActivity(int words, int? wordsAboutPacking = null) : FieldTutorial
{
    static IngameActivityItem? Trip => PlayerProfile.Instance.IngameActivityModel.CurrentIngameActivity;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Present(Vehicle, Say(words).AddStepDialogPredicat(0, () => LocalizationManager.Instance.Translate(Trip!.ActivityType.GetEventName()))),
        Do(() => UIManager.Instance.Show<IngameActivityTradeWindow>(new IngameActivityTradeWindowArgs(Trip!))),
        .. wordsAboutPacking is { } packing ? (TutorialStepBase[])[Opened<IngameActivityTradeWindow>(), Say(packing)] : [],
    ];

    static IngameActivityButton? Vehicle() => Scene.All<IngameActivityButton>().Find(vehicle => vehicle.IngameActivityType == Trip?.ActivityType);
}
