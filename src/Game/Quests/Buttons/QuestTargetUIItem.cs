namespace Qel.Vo;

/// <summary>A part that looks different for what wins a level, for other goals, and for what is done.</summary>
sealed record QuestTargetUIItem(Picture _image, Sprite _goalSprite, Sprite _questSprite, Sprite _winSprite)
{
    internal void UpdateState(bool isGoal, bool isComplete) =>
        (_image.Enabled, _image.Sprite) = (true, isGoal ? _goalSprite : isComplete ? _winSprite : _questSprite);

    internal void DeactivateImage() => _image.Enabled = false;
}
