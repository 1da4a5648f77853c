namespace Nuvi.Sketch;

public abstract class WindowAnimation : Component
{
    public virtual IEnumerator<Wait> AnimationIn() { yield break; }

    public virtual IEnumerator<Wait> AnimationOut() { yield break; }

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
