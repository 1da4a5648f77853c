using static Qel.Vo.GlobalEnums.Conditions;

namespace Qel.Vo;

/// <summary>Explains a quest with a text.</summary>
public sealed class QuestWindowStateDescription : QuestWindowStateBase
{
    readonly Text _descriptionText = Line("").Aligned(Left);

    internal QuestWindowStateDescription() => Build(Layers([_descriptionText.Fill(28, 8, 28, 12)]));

    public override void Enable(QuestBase quest)
    {
        base.Enable(quest);
        _descriptionText.Content = quest.QuestConfig.cond switch
        {
            heal => Translate("[quest_description_heal]"),
            merge_any => Translate("[quest_description_merge_any]"),
            merge_any_5 => Translate("[quest_description_merge_any_5]"),
            harvest_chain_any or spend_bird_energy => Translate("[quest_description_peck]"),
            score => Translate("[quest_description_score]"),
            tap_dynamic => Translate("[quest_description_tap_dynamic]"),
            spend_resources => Translate("[quest_description_spend_resources]"),
            germinate => ActorsHelpers.GetLocalizedDescription(quest.ThingTarget),
            sell_coins => Translate("[quest_description_sell_coins]"),
            _ => quest.GetTargetActor() is { } target ? ActorsHelpers.GetLocalizedDescription(target) : "",
        };
    }

    static string Translate(string key) => LocalizationManager.Instance.Translate(key);
}
