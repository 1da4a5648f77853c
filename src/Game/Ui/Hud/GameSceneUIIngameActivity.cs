namespace Qel.Vo;

public sealed class GameSceneUIIngameActivity : GameSceneUIHomeBase;
