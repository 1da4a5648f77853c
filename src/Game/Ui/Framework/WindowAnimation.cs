namespace Nuvi.Sketch;

public abstract class WindowAnimation : Component
{
    public virtual IEnumerator<Wait> AnimationIn() { yield break; }

    public virtual IEnumerator<Wait> AnimationOut() { yield break; }

    /// <summary>Out of nothing through these sizes, the same time for each.</summary>
    protected internal static Sequence BounceIn(SceneObject part, float secondsEach, params ReadOnlySpan<float> sizes)
    {
        part.Scale = default;
        var bounce = new Sequence(part);
        foreach (var size in sizes) bounce.Append(part.ScaleTo(size, secondsEach));
        return bounce;
    }

    /// <summary>Waits for its end. A tap brings that at once.</summary>
    protected static IEnumerator<Wait> PlayOrSkip(Sequence show)
    {
        while (!show.IsOver)
        {
            if (Input.Touches is [{ Phase: TouchPhase.Began }, ..]) show.Complete();
            yield return Wait.Frame;
        }
    }
}
