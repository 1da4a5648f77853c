namespace Qel.Vo.UI;

/// <summary>Adds moving dots to the end of a text while it is shown.</summary>
public sealed class TextDotAnimation : Component
{
    const int Most = 3;

    internal Text _animationText = null!;
    internal float _dotAnimationDuration = .4f;

    public Text AnimationText => _animationText;

    public IEnumerator<Wait> DotAnimationRoutine(string baseText)
    {
        for (var dots = 0; _animationText.Object.Active; dots = dots >= Most ? 0 : dots + 1)
        {
            _animationText.Content = baseText + new string('.', dots);
            yield return Wait.RealSeconds(_dotAnimationDuration);
        }
    }
}
