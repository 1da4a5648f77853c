namespace Qel.Vo;

/// <summary>On a trip it also says where one is.</summary>
public sealed class GameSceneUIIngameActivity : GameSceneUIHomeBase
{
    internal IngameActivityLogoLoader _ingameActivityLogoLoader = null!;

    public override void OnStateEnabled()
    {
        base.OnStateEnabled();
        _ingameActivityLogoLoader.LoadLogo(GameLevelManager.GetInGameActivity());
    }
}
