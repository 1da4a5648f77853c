namespace Qel.Vo;

/// <summary>A side quest of a won level, with the star that it gives.</summary>
sealed class SideQuestStar : Component
{
    internal const float Size = 84;

    readonly QuestTargetUI _quest = new(Size);
    readonly Picture _star = Picture(default);

    internal SideQuestStar() => Build(Layers([_quest.Fill(), _star.At(TopRight, -14, -8).Size(38, 38)]).Size(Size, Size));

    internal void Show(QuestBase quest)
    {
        _quest.SetMission(quest);
        _star.Sprite = quest.IsComplete ? Art.icon_star : Art.icon_star.In("idle");
    }
}
