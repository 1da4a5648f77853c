using MiniGames.Api;

namespace Qel.Vo;

/// <summary>Explains the minigame that opens next.</summary>
public sealed class LevelTutorial_MinigameTooltip : Tutorial
{
    int _tooltipGroup;

    public override TutorialFlag TutorialFlag => TutorialFlag.CanShowOverUi;

    public void SetGame(string minigameName) => _tooltipGroup = minigameName switch
    {
        MinigameIdentificators.CardKing => 14,
        MinigameIdentificators.WheelOfFortune => 15,
        MinigameIdentificators.LuckyDice => 16,
        MinigameIdentificators.Garden => 17,
        _ => 0,
    };

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Say(_tooltipGroup, -1)];
}
