namespace Qel.Vo;

/// <summary>By boat to the Pearl Reef.</summary>
public sealed class LevelLoadingScreenVisualAtlantis() : LevelLoadingScreenVisualMadagascar(Art.reef_boat, 0xA9E4F6)
{
    protected override GlobalEnums.OneShotSoundType CloseSound => GlobalEnums.OneShotSoundType.AtlantisLoadingScreen;
    protected override GlobalEnums.OneShotSoundType OpenSound => GlobalEnums.OneShotSoundType.AtlantisLoadingScreenFinish;
}
