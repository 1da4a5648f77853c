namespace Qel.Vo;

/// <summary>Whatever can take the look of a piece of ground.</summary>
public interface IGroundVisualSet
{
    void SetSprite(Sprite sprite);

    void SetPosition(Vector3 pos);

    void SetLayer(string? layerName);
}
