namespace Qel.Vo.UI;

/// <summary>Fades a text in and out repeatedly.</summary>
public sealed class TextFadePulseAnimation : Component
{
    const float Faint = .4f, Seconds = 1.4f;

    internal bool _startWithFadeIn;

    protected override void OnCreated()
    {
        var text = Object.Find<Text>()!;
        text.Alpha = _startWithFadeIn ? 0 : 1;
        Fade(text, _startWithFadeIn);
    }

    static void Fade(Text text, bool isFadeIn) => text.FadeTo(isFadeIn ? 1 : Faint, Seconds).Unscaled().OnComplete(() => Fade(text, !isFadeIn));
}
