namespace Qel.Vo;

/// <summary>By balloon to the Spice Isle.</summary>
public class LevelLoadingScreenVisualMadagascar : LevelLoadingScreenVisualClouds
{
    public LevelLoadingScreenVisualMadagascar() : this(Art.balloon, 0xFFE3B8) { }

    protected LevelLoadingScreenVisualMadagascar(Sprite traveller, Colour air) : base(traveller, 434, air) { }

    protected override GlobalEnums.OneShotSoundType CloseSound => GlobalEnums.OneShotSoundType.MadagascarLoadingScreen;
    protected override GlobalEnums.OneShotSoundType OpenSound => GlobalEnums.OneShotSoundType.MadagascarLoadingScreen;
}
