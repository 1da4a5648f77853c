using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Shows a larger drop of water.</summary>
public sealed class LevelTutorial_6_TV() : LevelTutorial(6, TutorialType.TV)
{
    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Tell(1),
        Together(Point(Unmarked(Drops), "[ui_tap_tap_label]"), Heard<ActorTapEvent>(e => water_2.Equals(e.TappedActor.Data?.CurType))),
    ];

    // One arrow is enough, though there are many drops.
    IEnumerable<ActorStatic> Drops() => Things(water_2).Take(1);
}
