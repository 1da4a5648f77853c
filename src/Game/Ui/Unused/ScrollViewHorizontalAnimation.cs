namespace Qel.Utils;

/// <summary>Scrolls a row until a position is in the middle of the screen. A touch stops it.</summary>
public sealed class ScrollViewHorizontalAnimation(Scroll scrollView) : Component, IFrame
{
    const float Seconds = 1, NearEnd = .8f;

    public Scroll ScrollView => scrollView;
    public SceneObject Content => scrollView.Content;

    /// <summary>targetX is the current position of the target, in pixels of the screen.</summary>
    public void PlayAnimation(float targetX)
    {
        ResetAnim();
        if (Content.WorldPosition.X != targetX) Move(Content.WorldPosition.X - targetX + ScreenHelper.ScreenCenter.X);
    }

    public void MoveToPos(float targetPos)
    {
        ResetAnim();
        Move(targetPos);
    }

    public void ResetAnim()
    {
        Tween.KillAll(Content);
        scrollView.Velocity = default;
    }

    void IFrame.OnFrame()
    {
        if (Input.Touches is [{ Phase: TouchPhase.Began }, ..]) ResetAnim();
        if (scrollView.Place.X > NearEnd && scrollView.Velocity.X > 0) Tween.KillAll(Content);
    }

    protected override void OnDisabled() => ResetAnim();

    void Move(float x) => Content.MoveToWorld(new(x, float.NaN, float.NaN), Seconds).Unscaled().OnComplete(ResetAnim);
}
