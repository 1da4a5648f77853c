/*
 * Hangs edge pieces on the land tiles at the coast, not on the water cells. GenerateBorder serves
 * tiles with the default border type: it finds a sprite row by the code of the tile's types,
 * replaces the tile's former piece and hides pieces that have become inland. CreateBorder serves
 * tiles with other border types and puts the piece under the caller's root, without recording it
 * in _borders. Init must come first, since spawning needs the controller.
 */
namespace Qel.Vo;

/// <summary>Gives each tile beside water an edge that fits its type.</summary>
public sealed partial class BorderIsometricGenerator : Component, IBorderGenerator
{
    const int BehindTheTiles = -50;

    // Shifts the random pattern of rare edges, so that they are not on the tiles with flowers.
    static readonly Cell _elsewhere = new(50, 20);

    internal BorderSprite[] _sprites = [];
    readonly Dictionary<int, BorderSprite> _borderSprites = [];
    readonly Dictionary<TileDataBase, BorderIsometricTile> _borders = [];
    BorderController _controller = null!;

    /// <summary>The edge for one type of tile.</summary>
    public sealed record BorderSprite(GlobalEnums.TileType TileType, GlobalEnums.TileSubType TileSubType, Sprite Sprite)
    {
        public GlobalEnums.TileBorderType TileBorderType { get; init; }
        public Sprite EvenSprite { get; init; }

        /// <summary>Replaces the other sprites on about one tile in seven.</summary>
        public Sprite RareSprite { get; init; }

        public Vector3 Offset { get; init; }
        public string? LayerName { get; init; }
        public bool IsDayMaterial { get; init; } = true;
        public int Code => GlobalEnums.GetBorderCode(TileType, TileSubType, TileBorderType);

        /// <summary>
        /// The rare sprite wins over the even and odd ones. Without an EvenSprite, cells of both
        /// parities get Sprite.
        /// </summary>
        internal Sprite At(Cell cell) =>
            RareSprite != default && GroundVisualData.IsRare(cell + _elsewhere) ? RareSprite
            : EvenSprite == default || GroundVisualData.IsOddCell(cell) ? Sprite : EvenSprite;
    }

    public void Init(BorderController controller) => _controller = controller;

    public Task GenerateBorder<T>(IEnumerable<T> tiles) where T : TileDataBase
    {
        LoadSprites();
        foreach (var tile in tiles)
        {
            // A tile that fails is logged with its types, and the others still get their edges.
            try { UpdateTileBorder(tile); }
            catch (Exception e) { Log.Error(new InvalidOperationException($"Error on {tile.TileType} {tile.TileSubType} {tile.TileBorderType}", e)); }
        }
        // New land may hide the coast of its neighbours.
        foreach (var (tile, piece) in _borders)
            if (piece.Object.Active && IsInland(tile.position)) piece.Object.Active = false;
        return Task.CompletedTask;
    }

    /// <summary>
    /// An edge is chosen from the tile's types and cell when it is spawned, and GenerateBorder
    /// rechecks which pieces are inland, so nothing is left to refresh.
    /// </summary>
    public Task UpdateBorders() => Task.CompletedTask;

    public void CreateBorder<T>(T tile, SceneObject? root, int order, Vector3 offset) where T : TileDataBase
    {
        // The reverse of the test in UpdateTileBorder, so a tile does not get an edge from both
        // ways.
        if (tile.TileBorderType == GlobalEnums.TileBorderType.Default) return;
        LoadSprites();
        if (_borderSprites.TryGetValue(GlobalEnums.GetBorderCode(tile.TileType, tile.TileSubType, tile.TileBorderType), out var row)) SpawnBorder(tile.position, row, root, order, offset);
    }

    public void LoadSprites()
    {
        // A filled lookup marks the work as done, so later changes to _sprites have no effect.
        if (_borderSprites.Count > 0) return;
        foreach (var row in _sprites) _borderSprites[row.Code] = row;
    }

    public void UpdateTileBorder<T>(T tile) where T : TileDataBase
    {
        if (tile.TileBorderType != GlobalEnums.TileBorderType.Default || !HasLand(tile.position)) return;
        if (!_borderSprites.TryGetValue(GlobalEnums.GetBorderCode(tile.TileType, tile.TileSubType, GlobalEnums.TileBorderType.Default), out var row)) return;
        // A healed tile comes here again with a piece drawn for its former type. Without this the
        // old piece would stay in the scene with nothing left to remove it.
        if (_borders.Remove(tile, out var old)) old.Object.Destroy();
        if (!IsInland(tile.position)) _borders[tile] = SpawnBorder(tile.position, row, _controller.LevelController.BorderTransform, BehindTheTiles, default);
    }

    public BorderIsometricTile SpawnBorder(Cell cell, BorderSprite row, SceneObject? root, int renderOrderOffset, Vector3 offset)
    {
        var piece = new BorderIsometricTile(row.IsDayMaterial, hasCoast: row.TileBorderType == GlobalEnums.TileBorderType.Default, _biome);
        piece.Object.Position = _controller.CellConverter.CellToWorld(cell) + offset;
        piece.Configurate(cell);
        // Adding the shift to the order of the cell keeps the pieces sorted among themselves. A
        // coast piece on a cell of order 120 gets 120 - 50 = 70.
        piece.SetSprite(row.At(cell), renderOrderOffset + ObjectRendersOrderOverrider.GetRenderOrderByTilePosition(cell), row.Offset);
        piece.SetLayer(row.LayerName);
        if (root == null) OpenScene.Place(piece); else root.Add(piece);
        return piece;
    }

    bool HasLand(Cell cell) => _controller.LayersContainer.GroundLayer.GetTileAt<GroundTileObject>(cell).IsAlive();

    // When all eight neighbours are land, the coast of a tile cannot be seen. Land is never removed, so it stays hidden.
    bool IsInland(Cell cell)
    {
        foreach (var step in Directions.Directions8)
            if (!BorderFlatGenerator.IsPlayable(_controller.LayersContainer.GroundLayer, cell + step)) return false;
        return true;
    }
}
