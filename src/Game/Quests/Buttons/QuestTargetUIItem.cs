namespace Qel.Vo;

/// <summary>A picture with different sprites for goals of the level, other quests and completed quests.</summary>
sealed record QuestTargetUIItem(Picture _image, Sprite _goalSprite, Sprite _questSprite, Sprite _winSprite)
{
    internal void UpdateState(bool isGoal, bool isComplete) =>
        (_image.Enabled, _image.Sprite) = (true, isGoal ? _goalSprite : isComplete ? _winSprite : _questSprite);

    internal void DeactivateImage() => _image.Enabled = false;
}
