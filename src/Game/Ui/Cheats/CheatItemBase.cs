namespace Qel.Vo.Cheats;

public abstract class CheatItemBase : Component, IDisposable
{
    /// <summary>The cheat is removed when this scene ends.</summary>
    public ActiveScene Scene { get; private set; }

    public void Configurate(ActiveScene scene) => Scene = scene;

    public virtual void Dispose() => Object.Destroy();
}
