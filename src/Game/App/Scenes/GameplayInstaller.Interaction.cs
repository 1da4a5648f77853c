namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindInteraction(Container container)
    {
        container.Add(new DropActionFactory(container));
        container.Add(Single<MergeController>, atOnce: true);
    }
}
