namespace Qel.Vo;

/// <summary>Shows over the field which things a merge needs and what it gives.</summary>
[Window("Ui/MergeActorLabelWidget", WindowType.Widget, 0)]
public sealed class MergeActorLabelWidget : Window
{
    readonly MergeActorLabelWidgetState _sumState = new(3), _mergeGetState = new(1);

    public MergeActorLabelWidget()
    {
        SceneObject root;
        Build(Layers([root = Layers([_sumState, _mergeGetState]).At(Top, 0, 74).Size(400, 84)])
            .With(new CanvasGroup { BlocksTouches = false }, _animation = new MergeActorLabelWidgetIdleAnimation { _animationRoot = root }));
    }

    public override void UpdateWindow()
    {
        var told = (MergeActorLabelWidgetArg)Arguments!;
        var (shown, hidden) = told.Sum ? (_sumState, _mergeGetState) : (_mergeGetState, _sumState);
        hidden.Disable();
        shown.Enable(told.ActorMerge, told.ActorGet);
    }
}
