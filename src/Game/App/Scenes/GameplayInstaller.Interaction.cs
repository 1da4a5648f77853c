namespace Qel.Vo;

partial class GameplayInstaller
{
    static void BindInteraction(Container container) { }
}
