/*
 * Lets BorderController use the flat and the isometric generator alike; Init comes before the
 * drawing calls.
 */
namespace Qel.Vo;

/// <summary>Draws the edges of the land.</summary>
public interface IBorderGenerator
{
    void Init(BorderController controller);

    Task GenerateBorder<T>(IEnumerable<T> tiles) where T : TileDataBase;

    Task UpdateBorders();

    void CreateBorder<T>(T tile, SceneObject? root, int order, Vector3 offset) where T : TileDataBase;
}
