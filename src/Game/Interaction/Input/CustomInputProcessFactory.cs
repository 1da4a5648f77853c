namespace Qel.Vo;

/// <summary>Makes the processes of touches, and answers what lies under a point of the screen.</summary>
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
