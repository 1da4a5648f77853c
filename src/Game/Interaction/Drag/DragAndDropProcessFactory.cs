namespace Qel.Vo;

public sealed class DragAndDropProcessFactory(Container _container)
{
    public DragAndDropProcess Create(bool isStatic) =>
        isStatic ? _container.New<DragAndDropProcessStatic>() : _container.New<DragAndDropProcessDynamic>();
}
