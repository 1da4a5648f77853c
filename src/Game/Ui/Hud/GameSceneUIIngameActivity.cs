namespace Qel.Vo;

/// <summary>The interface for trips, with the logo of the trip.</summary>
public sealed class GameSceneUIIngameActivity : GameSceneUIHomeBase
{
    internal IngameActivityLogoLoader _ingameActivityLogoLoader = null!;

    public override void OnStateEnabled()
    {
        base.OnStateEnabled();
        _ingameActivityLogoLoader.LoadLogo(GameLevelManager.GetInGameActivity());
    }
}
