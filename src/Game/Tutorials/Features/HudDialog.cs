namespace Qel.Vo;

/// <summary>A few words about something that stands round the field, if it is there. An arrow may stay at it for a while.</summary>
public sealed class HudDialog(int level, int group, Func<Component?> thing, Func<bool>? isTimely = null, float arrowSeconds = 0) : Tutorial
{
    public override bool IsTimely => isTimely?.Invoke() != false;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => 
    [
        Opened<GameSceneUI>(),
        Together(If(() => thing() != null, Light(thing)), Say(group, level)),
        If(() => arrowSeconds > 0, Together(Point(() => thing() is { } seen ? [seen] : []), Pause(arrowSeconds))),
    ];
}
