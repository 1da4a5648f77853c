using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

partial class LocationAdditionalActorTooltips
{
    const string Tap = "[ui_tap_tap_label]", DoubleTap = "[ui_double_tap_label]", Open = "[ui_open]";

    static readonly Dictionary<ActorStaticType, AdditionalTooltipRule> _rules = new[]
    {
        Rules(Tap, Audience.Everybody, Coin_bronze, MAD_grass_2, Trade_quest_bag, Daily_chest, Star_1),
        Rules(Open, Audience.UntilUsed, Super_nest_vault_1, Nest_vault_1, Super_nest_vault_2),
        Rules(Tap, Audience.Newcomers, water_2, water_3, water_4, Water_5, Water_6, Water_7, Water_8, Water_9, Water_10,
            Bricks_2, Bricks_3, Bricks_4, Bricks_5, Bricks_6, Bricks_7, Bricks_8, Bricks_9),
        Rules(DoubleTap, Audience.Newcomers, Plant_3, Plant_4, Plant_5, Plant_6, Plant_7, Plant_8, Plant_9, Plant_10, Plant_11, Plant_12, Plant_13),
    }.SelectMany(rules => rules).ToDictionary(rule => rule.TargetType);

    enum Audience { Everybody, Newcomers, UntilUsed }

    static IEnumerable<AdditionalTooltipRule> Rules(string label, Audience audience, params ActorStaticType[] types) =>
        types.Select(type => new AdditionalTooltipRule(type, label, audience));

    /// <summary>The tooltip of one object type. Each player sees it once, or until he has used such an object.</summary>
    sealed record AdditionalTooltipRule(ActorStaticType TargetType, string Label, Audience Audience)
    {
        static List<ActorStaticType> Known => PlayerProfile.Instance.TutorialModel.FirstActorSpawnedTutor;

        /// <summary>Plants are harvested by birds, so their tooltips hide when no bird is free.</summary>
        internal bool IsForPlant => Label == DoubleTap;

        /// <summary>Marks the tooltip as shown, even when the caller then decides not to show it.</summary>
        internal bool NeedToShow()
        {
            if (Known.Contains(TargetType)) return false;
            if (Audience != Audience.UntilUsed) Known.Add(TargetType);
            return true;
        }

        internal void CompleteShow()
        {
            if (Audience == Audience.UntilUsed && !Known.Contains(TargetType)) Known.Add(TargetType);
        }
    }
}
