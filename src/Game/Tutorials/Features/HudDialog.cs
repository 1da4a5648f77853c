namespace Qel.Vo;

/// <summary>A few words about something that stands round the field.</summary>
public sealed class HudDialog<T>(int level, int group) : Tutorial where T : Component
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Opened<GameSceneUI>(),
        Together(If(() => Scene.First<T>() != null, Light(Scene.First<T>)), Say(group, level)),
    ];
}
