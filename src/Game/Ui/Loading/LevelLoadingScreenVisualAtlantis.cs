namespace Qel.Vo;

/// <summary>The loading screen for the Pearl Reef, with a boat.</summary>
public sealed class LevelLoadingScreenVisualAtlantis() : LevelLoadingScreenVisualMadagascar(Art.reef_boat, 0xA9E4F6)
{
    protected override GlobalEnums.OneShotSoundType CloseSound => GlobalEnums.OneShotSoundType.AtlantisLoadingScreen;
    protected override GlobalEnums.OneShotSoundType OpenSound => GlobalEnums.OneShotSoundType.AtlantisLoadingScreenFinish;
}
