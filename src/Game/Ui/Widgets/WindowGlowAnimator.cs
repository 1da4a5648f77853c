namespace Qel.Vo.UI;

/// <summary>Lets a glint run over the cards of a window, one after the other, and repeats this.</summary>
public sealed class WindowGlowAnimator : Component
{
    const float _delayBetweenCard = .2f, _iterationDelay = 3;

    List<CardGlow> _animations = [];

    public void Init(IEnumerable<CardGlow> rewardCards) => _animations = [.. rewardCards];

    protected override void OnEnabled() => Run(Glow());

    IEnumerator<Wait> Glow()
    {
        while (true)
        {
            foreach (var card in _animations.ToArray())
            {
                if (!card.Object.IsAwake) continue;
                card.Play();
                yield return Wait.RealSeconds(_delayBetweenCard);
            }
            yield return Wait.RealSeconds(_iterationDelay);
        }
    }
}
