namespace Qel.Vo.UI.QuestReward;

public sealed class QuestRewardExpItem(QuestBase quest) : QuestRewardItem(quest)
{
    public override Enum Reward => ResourceType.CampExp;
    public override int Count => Quest.Experience;

    public override async Task ProcessReward(QuestCompleteRewardCard rewardCard)
    {
        if (PlayerProfile.Instance.ExperienceModel.AddExperienceAnimated(Quest.Experience, rewardCard.Place, forceFake: false) is { } flight) await (Wait)flight;
    }
}
