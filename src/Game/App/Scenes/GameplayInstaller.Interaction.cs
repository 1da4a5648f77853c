namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindInteraction(Container container)
    {
        DragAndDropBuffer.Clear();
        container.Add(new DropActionFactory(container));
        container.Add(new DragAndDropProcessFactory(container));
        container.Add(new InputHandlerFactory(container));
        container.Add(new CustomInputProcessFactory(container));
        container.Add(Single<MergeController>, atOnce: true);
        container.Add(Single<ActorSelectionController>, atOnce: true);
        container.Add(MakeInput, atOnce: true);
        if (GameLevelManager.IsCamp()) container.Add(Single<AutoMergeController>);
    }

    // Input runs after the camera in each frame, so that dragged objects stay under the pointer while the view scrolls.
    static GameInputController MakeInput(Container container)
    {
        var input = container.New<GameInputController>();
        container.Get<CameraBehaviour>().Object.Attach(input);
        return input;
    }
}
