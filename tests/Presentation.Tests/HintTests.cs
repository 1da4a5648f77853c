using static Qel.Vo.ActorStaticType;

namespace Presentation.Tests;

public sealed class HintTests() : FieldTest("...", "...", "...")
{
    static List<string> Seen => [.. Scene.First<GameplayHints>()!.Object.All<Text>().Select(text => text.Content)];

    [Fact]
    public void What_happens_on_the_field_is_told_for_a_moment_and_leaves_nothing_behind()
    {
        var coin = Put(Coin_bronze, 0, 0);
        Game.Run(3);                                // waits until the effect of a new type is over
        new ResourceTapEvent(coin, ResourceType.Coin, 0).Invoke();
        new BirdPowerTextEffectEvent(default, 3).Invoke();
        new BirdPowerTextEffectEvent(default, -1).Invoke();
        // One merge can raise these events several times.
        for (var i = 0; i < 2; i++)
        {
            new OnMerge5ActorsEvent(default, Plant_1).Invoke();
            new OnSpawnBonusActor(default).Invoke();
        }
        const string Wing = "<sprite=\"wing_icon\" index=0> ";
        Assert.Equal(["+0", $"{Wing}+3", $"{Wing}-1", Text("[effect_merge_x5]"), Text("[effect_merge_bonus]")], Seen);
        Game.Run(3);
        Assert.Empty(Seen);

        static string Text(string key) => LocalizationManager.Instance.Translate(key);
    }

    [Fact]
    public void Hints_stay_where_they_are_when_others_come()
    {
        var hints = Scene.First<GameplayHints>()!;
        hints.ShowStylizedHint("[hint_bonus]", new(1, 2, 0), HintStyle.Red);
        Game.Run(.5f);
        var first = hints.Object.FindBelow<TextAnimation>()!;
        var place = first.Object.WorldPosition;
        hints.ShowStylizedHint("[hint_need_more_space]", new(-3, 1, 0), (HintStyle)99);
        Game.Run(.1f);
        Assert.Equal(place, first.Object.WorldPosition);
        Assert.Equal(1, place.X, .001f);
    }

    [Fact]
    public void Words_at_one_place_are_said_once_and_can_all_be_read()
    {
        var hints = Scene.First<GameplayHints>()!;
        var view = Camera.Main!.View;
        Vector3 top = new(view.Centre.X, view.Max.Y - .1f, 0);
        foreach (var key in new[] { "[hint_need_more_space]", "[hint_need_more_space]", "[hint_bonus]", "[hint_2x_combo]" }) hints.ShowStylizedHint(key, top, HintStyle.Red);
        new OnMerge5ActorsEvent(top, Plant_1).Invoke();
        new OnSpawnBonusActor(top).Invoke();
        Game.Run(.6f);
        Box[] areas = [.. hints.Object.All<Text>().Select(text => text.Bounds)];
        Assert.Equal(5, areas.Length);
        Assert.All(areas, area => Assert.True(view.Contains(area.Min) && view.Contains(area.Max)));
        foreach (var (i, area) in areas.Index()) Assert.DoesNotContain(areas[(i + 1)..], area.Overlaps);
    }

    [Fact]
    public void Words_over_a_merge_at_the_top_are_not_behind_the_buttons()
    {
        PlayerProfile.Instance.CampModel.OpenedTileGroups.Add(3);
        UIManager.Instance.Show<GameSceneUI>();
        Game.WaitFor(() => UIManager.Instance.IsWindowShown<GameSceneUI>());
        new OnboardingUIConditionUpdateEvent(false).Invoke();
        Game.Run(1);
        Box[] buttons = [.. Scene.First<GameSceneUI>()!.Object.All<Button>().Where(button => button.Object.IsAwake).Select(button => button.Object.Rect.WorldArea)];
        Assert.Contains(Scene.First<DiscoveryButton>()!.Object.Rect.WorldArea, buttons);
        foreach (var x in (float[])[.3f, .6f, .8f, .99f])
        {
            var place = Camera.Main!.ToWorld(Screen.Size * new Vector2(x, .8f));
            new OnMerge5ActorsEvent(place, Plant_1).Invoke();
            new OnSpawnBonusActor(place).Invoke();
            Game.Run(.6f);
            foreach (var words in Scene.First<GameplayHints>()!.Object.All<Text>())
            {
                Box seen = new(Camera.Main.ToScreen(new(words.Bounds.Min, 0)), Camera.Main.ToScreen(new(words.Bounds.Max, 0)));
                Assert.DoesNotContain(buttons, seen.Overlaps);
            }
            Game.Run(2);
        }
    }
}
