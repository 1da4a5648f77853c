namespace Qel.Vo.UI;

/// <summary>A text that grows and shrinks for ever, while the game runs.</summary>
public sealed class TextUpscaleAnim : Component
{
    internal float _multiplier = 1.1f, _animTime = .5f;

    protected override void OnStarted() => Object.ScaleTo(Object.Scale * _multiplier, _animTime).Swing();
}
