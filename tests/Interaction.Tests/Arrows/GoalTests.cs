using static Qel.Vo.ActorStaticType;

namespace Interaction.Tests.Arrows;

/// <summary>A level whose goal is a poppy.</summary>
public sealed class GoalTests() : TapTest(12, "....")
{
    [Fact]
    public void The_goal_of_a_level_is_explained_by_its_lesson_alone()
    {
        Assert.Equal((null, "Double-tap"), (ArrowTests.Over(Put(Plant_4, 0, 0)), ArrowTests.Over(Put(Plant_5, 1, 0))));
        Assert.Contains(Plant_4, PlayerProfile.Instance.TutorialModel.FirstActorSpawnedTutor);
        Assert.False(new BirdsSleepPanelController().TryShow());
    }
}
