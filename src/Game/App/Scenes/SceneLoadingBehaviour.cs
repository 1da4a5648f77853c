namespace Qel.Vo;

/// <summary>One kind of change of place.</summary>
public abstract class SceneLoadingBehaviour
{
    public abstract IEnumerator<Wait> StartLoad();

    public virtual IEnumerator<Wait> LoadPostprocess() { yield break; }

    public virtual IEnumerator<Wait> Unload() { yield break; }
}
