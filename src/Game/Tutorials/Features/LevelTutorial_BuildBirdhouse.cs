using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>A second birdhouse, from the shop to the hammer.</summary>
public sealed class LevelTutorial_BuildBirdhouse : FieldTutorial
{
    public override bool IsSkippable => true;

    public override IReadOnlyList<TutorialStepBase> GetSteps() => [Opened<GameSceneUI>(), Say(9), .. Buy(Birdhouse_1), Present(() => Site(Birdhouse_1), Say(10))];
}
