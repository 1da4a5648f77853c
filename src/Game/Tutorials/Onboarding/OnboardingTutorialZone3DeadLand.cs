using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Lets the player merge the eggs of the third zone.</summary>
public sealed class OnboardingTutorialZone3DeadLand : OnboardingTutorial
{
    static readonly Cell _from = new(-1, -5), _to = new(-2, -5), _near = new(-2, -4), _far = new(-2, -3);

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        If(CanMerge, Together(Do(MakeRoom), LookAt(_near), Light(_from, _to, _near, _far), Drag(_from, _to), SayBeside(35), Spawned(ActorDynamicType.chicken1))),
        .. MergeEggsAnywhere(35),
    ];

    bool CanMerge() => Stands(chicken_egg1, _from, _near, _far);

    // Moves away a thing that has appeared on the target cell.
    void MakeRoom() => Actors.GetStaticActorAt(_to)?.MoveToFreePlace();
}
