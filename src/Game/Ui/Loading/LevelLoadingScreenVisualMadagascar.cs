namespace Qel.Vo;

/// <summary>The loading screen for the Spice Isle, with a balloon.</summary>
public class LevelLoadingScreenVisualMadagascar : LevelLoadingScreenVisualClouds
{
    public LevelLoadingScreenVisualMadagascar() : this(Art.balloon, 0xFFE3B8) { }

    protected LevelLoadingScreenVisualMadagascar(Sprite traveller, Colour air) : base(traveller, 434, air) { }

    protected override GlobalEnums.OneShotSoundType CloseSound => GlobalEnums.OneShotSoundType.MadagascarLoadingScreen;
    protected override GlobalEnums.OneShotSoundType OpenSound => GlobalEnums.OneShotSoundType.MadagascarLoadingScreen;
}
