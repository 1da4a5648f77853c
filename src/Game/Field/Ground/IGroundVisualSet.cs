namespace Qel.Vo;

/// <summary>An object that can show a sprite of the ground data.</summary>
public interface IGroundVisualSet
{
    void SetSprite(Sprite sprite);

    void SetPosition(Vector3 pos);

    void SetLayer(string? layerName);
}
