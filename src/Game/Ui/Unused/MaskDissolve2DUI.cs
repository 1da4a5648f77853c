namespace Qel.Utils;

/// <summary>Lets a picture in a window appear along a mask. Dark areas of the mask appear first.</summary>
public sealed class MaskDissolve2DUI(Sprite mask) : Component
{
    static readonly Vector2 _remap = new(-.1f, 1.2f);

    Drawn? _image;
    float _fill = 1;

    /// <summary>0 shows nothing, 1 the whole picture.</summary>
    public float Fill
    {
        get => _fill;
        set
        {
            _fill = Math.Clamp(value, 0, 1);
            if (_image != null) _image.Own.Reveal = float.Lerp(_remap.X, _remap.Y, _fill);
        }
    }

    protected override void OnEnabled()
    {
        _image = Object.Find<Drawn>()!;
        _image.Own.Mask = mask;
        Fill = _fill;
    }
}
