namespace Qel.Vo;

/// <summary>Creates drop actions and injects the services of the place.</summary>
public sealed class DropActionFactory(Container _diContainer)
{
    public T Create<T>() where T : DropAction => _diContainer.New<T>();
}
