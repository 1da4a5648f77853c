namespace Qel.Vo;

partial class StarButtonSideQuest
{
    const string Pulsing = "Pulse";

    readonly UiRerpeatAnimation _pulseAnimation = new() { _animationName = Pulsing };

    internal StarButtonSideQuest() : base(78) => _root.Attach(_pulseAnimation, new Animator
    {
        [Pulsing] = () => [_root.Scale(1, (1.1, .19), (.95, .37), (1.05, .48), (.97, .59), (1, .8))],
    });
}
