namespace Qel.Vo;

/// <summary>Sets which side of a tablet the size of the interface follows: 0 for the width, 1 for the height.</summary>
public sealed class CanvasScaleHelper(float overrideMatch) : Component
{
    readonly float _overrideMatch = overrideMatch;

    protected override void OnEnabled()
    {
        Screen.Resized += Match;
        Match();
    }

    protected override void OnDisabled()
    {
        Screen.Resized -= Match;
        Screen.Match = null;
    }

    void Match() => Screen.Match = ScreenHelper.IsTabletAspectRatio() ? _overrideMatch : null;
}
