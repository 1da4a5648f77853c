namespace Qel.Vo;

/// <summary>Lets the player merge three eggs into a bird, and open the first zone.</summary>
public sealed class OnboardingTutorialZone1 : OnboardingTutorial
{
    /// <summary>A camera position that shows the eggs, the first zone and its sign.</summary>
    internal static readonly Vector3 Middle = new(9.4f, -6.3f, 0);

    static readonly Cell _from = new(-1, -9), _to = new(-1, -8), _left = new(-2, -8), _right = new(0, -8);

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        If(() => Stands(ActorStaticType.chicken_egg1, _from, _left, _right), Together(Light(_from, _to, _left, _right), Drag(_from, _to), SayBeside(24), Spawned(ActorDynamicType.chicken1))),
        Pause(HatchSeconds),
        If(() => Bird() != null, Together(Counted("merge_chicken1"), Light(Bird), Say(25))),
        If(() => TutorialTarget.ReadySign() != null, Together(Press(TutorialTarget.ReadySign, OpenZone), SayBeside(26))),
    ];
}
