namespace Nuvi.Sketch;

public abstract class WindowAnimation : Component
{
    public virtual IEnumerator<Wait> AnimationIn() { yield break; }

    public virtual IEnumerator<Wait> AnimationOut() { yield break; }

    /// <summary>Scales a part from 0 through the given sizes, with the same time for each step.</summary>
    protected internal static Sequence BounceIn(SceneObject part, float secondsEach, params ReadOnlySpan<float> sizes)
    {
        part.Scale = default;
        var bounce = new Sequence(part);
        foreach (var size in sizes) bounce.Append(part.ScaleTo(size, secondsEach));
        return bounce;
    }

    /// <summary>Waits for the end of the sequence. A tap completes it at once.</summary>
    protected static IEnumerator<Wait> PlayOrSkip(Sequence show)
    {
        while (!show.IsOver)
        {
            if (Input.Touches is [{ Phase: TouchPhase.Began }, ..]) show.Complete();
            yield return Wait.Frame;
        }
    }
}
