using static Qel.Vo.GlobalEnums.BehaviourParam;
using static Qel.Vo.GlobalEnums.BehaviourSequence;

namespace Config.Tests;

public sealed class SmallTableTests
{
    [Fact]
    public void Behaviour_falls_back_from_the_level_to_all_levels_to_all_sequences()
    {
        var numbers = AnimalBehaviourStorage.Instance;
        AnimalBehaviourParams Row(int level, GlobalEnums.BehaviourSequence sequence, float value) =>
            new() { Level_ID = level, Sequence = sequence, Behaviour = GlobalEnums.BehaviourType.CollectingMove, Param = Speed, Value = value };
        Tables.Fill(numbers, Row(-1, Global, 1.5f), Row(3, AutoCollecting, 2), Row(3, AutoCollecting, 9), Row(3, Global, 8), Row(-1, SpecTileCollecting, 3));

        Assert.Equal(2, numbers.GetParam(3, AutoCollecting, GlobalEnums.BehaviourType.CollectingMove, Speed));
        Assert.Equal(1.5f, numbers.GetParam(4, AutoCollecting, GlobalEnums.BehaviourType.CollectingMove, Speed));
        Assert.Equal(3, numbers.GetParam(3, SpecTileCollecting, GlobalEnums.BehaviourType.CollectingMove, Speed));
        Assert.Equal(1.5f, numbers.GetParam(3, UserIdleWalking, GlobalEnums.BehaviourType.CollectingMove, Speed));
        Assert.Equal(["Animal behaviour Sequence: AutoCollecting, Behaviour: CollectingMove, Param: Weight not found in configs!"],
            Tables.LogOf(() => Assert.Equal(-1, numbers.GetParam(3, AutoCollecting, GlobalEnums.BehaviourType.CollectingMove, Weight))));
    }

    [Fact]
    public void An_unknown_event_has_no_token_and_ignores_its_destination()
    {
        var events = AnalyticConfigStorage.Instance;
        Tables.Fill(events, new AnalyticEventConfig { event_name = "load_flow", adjust_token_ios = "x", is_partner = true }, new AnalyticEventConfig { event_name = "load_flow", adjust_token_android = "y" });
        (string, bool, bool) Ask(string name) => (events.GetAdjustTokenForEvent(name), events.GetAdjustPartnerParamForEvent(name), events.GetIgnoreDestinationParamForEvent(name));
        Assert.Equal(("", true, false), Ask("load_flow"));
        Assert.Equal(("", false, true), Ask("Load_flow"));
    }

    [Fact]
    public void Lines_of_a_dialog_keep_the_order_of_the_table()
    {
        TutorialDialogText Line(int group, int step) => new() { level_id = 1, group_id = group, step_id = step };
        Tables.Fill(TutorialDialogConfigStorage.Instance, Line(1, 2), Line(2, 1), Line(1, 1), Line(1, 3));
        Assert.Equal([2, 1, 3], TutorialDialogConfigStorage.Instance.GetDialogTexts(1, 1).Select(line => line.step_id));
        Assert.Empty(TutorialDialogConfigStorage.Instance.GetDialogTexts(0, 1));
    }
}
