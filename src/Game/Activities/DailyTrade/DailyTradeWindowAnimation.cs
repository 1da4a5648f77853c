namespace Qel.Vo.UI;

/// <summary>Slides the trader in from the side, then opens his speech bubble.</summary>
public sealed class DailyTradeWindowAnimation : PopupAnimation
{
    const float CharacterSidePositionX = -411, CharacterMoveDuration = .3f, BubbleSeconds = .6f;

    internal SceneObject _character = null!, _textBubble = null!;

    public override IEnumerator<Wait> AnimationIn()
    {
        (_character.Position, _textBubble.Scale) = (new(CharacterSidePositionX, 0, 0), default);
        _character.MoveTo(default, CharacterMoveDuration).Ease(Ease.OutBack).Unscaled();
        _textBubble.ScaleTo(1, BubbleSeconds).Ease(Ease.OutBack).Unscaled();
        return base.AnimationIn();
    }

    public override IEnumerator<Wait> AnimationOut()
    {
        Tween.KillAll(_textBubble);
        _textBubble.ScaleTo(0, AnimTime).Unscaled();
        _character.MoveTo(new(CharacterSidePositionX, 0, 0), CharacterMoveDuration).Unscaled();
        return base.AnimationOut();
    }
}
