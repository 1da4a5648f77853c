namespace Qel.Vo;

/// <summary>Creates the process of a touch, and finds the actor under a point of the screen.</summary>
public sealed class CustomInputProcessFactory(Container _container)
{
    public InputProcess Create(Vector2 screenPosition)
    {
        var process = _container.New<InputProcess>();
        process.Configurate(screenPosition);
        return process;
    }

    public Actor? GetActorOnInput(Vector2 screenPosition) => _container.New<InputProcess>().GetActorByRaycast(screenPosition);
}
