namespace Nuvi.Sketch;

public abstract class WindowAnimation : Component
{
    public virtual IEnumerator<Wait> AnimationIn() { yield break; }

    public virtual IEnumerator<Wait> AnimationOut() { yield break; }
}
