using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Where the bigger drops are.</summary>
public sealed class LevelTutorial_6_TV() : LevelTutorial(6, TutorialType.TV)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Tell(1),
        Together(Point(Unmarked(Drops), "[ui_tap_tap_label]"), Heard<ActorTapEvent>(e => water_2.Equals(e.TappedActor.Data?.CurType))),
    ];

    // There are many; one arrow says enough.
    IEnumerable<ActorStatic> Drops() => Things(water_2).Take(1);
}
