namespace Qel.Vo;

partial class GameplayInstaller
{
    internal static void BindActors(Container container) => container.Add(new ActorFactory(new()));
}
