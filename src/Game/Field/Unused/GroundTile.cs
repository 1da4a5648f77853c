namespace Qel.Vo;

/// <summary>A type of ground that can be chosen in a map editor.</summary>
public sealed class GroundTile
{
    internal Sprite _tileSprite;
    internal GlobalEnums.TileType _tileType;
    internal GlobalEnums.TileSubType _tileSubType;
    internal GlobalEnums.TileBorderType _tileBorderType;
    internal GlobalEnums.TileLevelType _tileLevelType;

    public GlobalEnums.TileType TileType => _tileType;
    public GlobalEnums.TileSubType TileSubType => _tileSubType;
    public GlobalEnums.TileBorderType TileBorderType => _tileBorderType;
    public GlobalEnums.TileLevelType TileLevelType => _tileLevelType;

    public Sprite Texture() => _tileSprite;
}
