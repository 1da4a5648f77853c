namespace Qel.Vo;

public enum ActiveScene
{
    None,
    GameScene,
    Loading,
}
