using static Qel.Vo.ActorStaticType;

namespace Game.Tests.Lessons;

/// <summary>Several lessons are due at the same time.</summary>
public sealed class SeveralLessonsTests : LessonTest
{
    static string? Words => Scene.First<TutorialDialog>()?.Object.FindBelow<Text>()!.Content;

    static string LineOf(int group) => LocalizationManager.Instance.Translate(TutorialDialogConfigStorage.Instance.GetDialogTexts(0, group)[0].label);

    // Presses beside what is lit, since a press on a lit button works it.
    void GoOn()
    {
        for (var i = 0; i < 2; i++) Game.Point(Screen.Size / 2, i == 0);
        Game.Run(1);
    }

    [Fact]
    public void An_arrow_is_gone_while_another_lesson_speaks()
    {
        ComeHome(default, zones: 3, level: 5);
        Lessons.StartTutorial(new HudDialog(0, 72, Scene.First<DiscoveryButton>, arrowSeconds: 5));
        Game.Run(4);
        GoOn();
        Assert.Single(Scene.All<TutorialPointerObject>());
        Lessons.StartTutorial(new TutorialSimpleDialog(0, 12));
        Game.Run(.5f);
        Assert.Equal(LineOf(12), Words);
        Assert.Empty(Scene.All<TutorialPointerObject>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_second_waits_for_the_first_and_comes_if_it_is_still_needed(bool isNeeded)
    {
        ComeHome(default, zones: 3, level: 5);
        UIManager.Instance.Show<SettingsWindow>();
        Game.Run(1);
        var isTimely = true;
        Lessons.StartTutorial(new HudDialog(0, 72, Scene.First<DiscoveryButton>));
        Lessons.StartTutorial(new HudDialog(0, 69, Scene.First<EnergyDisplay>, () => isTimely));
        UIManager.Instance.Hide<SettingsWindow>();
        Game.Run(4);
        Assert.Equal(LineOf(72), Words);
        Assert.Single(Scene.All<TutorialClickMask>());
        isTimely = isNeeded;
        GoOn();
        Assert.Equal(isNeeded ? LineOf(69) : null, Words);
    }

    [Fact]
    public void One_that_has_waited_for_a_drop_does_not_interrupt_another()
    {
        _played.GoTo(4);
        Game.Run(6);
        Game.Tap(Scene.First<TVButton>()!.Object.Find<Button>()!);
        Game.Run(4);
        var words = Words;
        Assert.NotNull(words);
        var drop = Actors.SpawnNewStaticActor(water_1, FieldHost.Field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!;
        Game.Run(1);
        Assert.Equal(words, Words);
        Assert.Single(Scene.All<TutorialClickMask>());
        while (Words == words) GoOn();
        Game.WaitFor(() => Words != null, 5);
        Press();
        Game.Run(1);
        Assert.False(drop.IsAlive());
    }
}
