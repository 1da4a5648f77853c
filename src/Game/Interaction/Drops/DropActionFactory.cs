namespace Qel.Vo;

/// <summary>Makes drop actions that have what they need of the place.</summary>
public sealed class DropActionFactory(Container _diContainer)
{
    public T Create<T>() where T : DropAction => _diContainer.New<T>();
}
