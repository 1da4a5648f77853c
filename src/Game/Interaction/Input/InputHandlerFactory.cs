namespace Qel.Vo;

public sealed class InputHandlerFactory(Container _container)
{
    public T CreateInpuHandler<T>(DragAndDropProcess dragAndDropProcess) where T : BaseInputHandler
    {
        var handler = _container.New<T>();
        handler.DropProcess = dragAndDropProcess;
        return handler;
    }

    public T CreateInpuHandler<T>(DragAndDropProcess dragAndDropProcess, Actor curActor) where T : BaseActorInputHandler
    {
        var handler = CreateInpuHandler<T>(dragAndDropProcess);
        handler.SetActor(curActor);
        return handler;
    }
}
