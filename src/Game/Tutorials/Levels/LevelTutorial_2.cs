using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Explains that five things merge into two, and how to use bubbles.</summary>
public sealed class LevelTutorial_2() : LevelTutorial(2)
{
    const float SecondsToCheer = 1.5f;

    static readonly Cell _from = new(0, 5), _to = new(0, 3);
    static readonly Cell[] _crystals = [_from, new(0, 4), new(-1, 3), new(1, 3), new(0, 2)];

    public override bool IsSkippable => true;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        If(CanMerge, Together(Light([.. _crystals, _to]), Drag(_from, _to), TellBeside(4), Spawned(Crystals_3))),
        // Waits for the cheers about the merge, which appear at the same place.
        Pause(SecondsToCheer),
        If(() => Bubbles().Any(), Together(Point(Unmarked(Bubbles), "[ui_tap_tap_label]"), Heard<ActorTapEvent>(e => Bubbles().Contains(e.TappedActor)))),
    ];

    bool CanMerge() => Stands(Crystals_2, _crystals) && Actors.GetStaticActorAt(_to) == null;

    IEnumerable<ActorDynamic> Bubbles() => Moving(ActorDynamicType.bubble);
}
