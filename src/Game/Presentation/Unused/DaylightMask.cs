namespace Qel.Vo;

/// <summary>Keeps one part of a picture, such as a lamp, free of the tint of the daylight. A biome can choose another part.</summary>
public sealed class DaylightMask(Figure spriteRenderer, string alphaMask) : Component
{
    Figure? _unlit;
    string? curMask;

    public void SetMask(string? part)
    {
        curMask = part;
        SyncSettings();
    }

    public void SyncSettings()
    {
        curMask ??= alphaMask;
        if (_unlit == null || !spriteRenderer.IsAlive() || spriteRenderer.Sprite.Name == null) return;
        (_unlit.Sprite, _unlit.Part, _unlit.Layer, _unlit.Order) = (spriteRenderer.Sprite, curMask, spriteRenderer.Layer, spriteRenderer.Order);
    }

    protected override void OnCreated()
    {
        spriteRenderer.Object.Add(_unlit = new Figure());
        BiomeManager.OnBiomeLoaded += SyncSettings;
    }

    protected override void OnStarted()
    {
        SyncSettings();
        DaylightSource.RegisterMaterial(spriteRenderer.Material);
    }

    protected override void OnDestroyed() => BiomeManager.OnBiomeLoaded -= SyncSettings;
}
