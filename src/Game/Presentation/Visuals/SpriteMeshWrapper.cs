namespace Qel.Vo;

/// <summary>A picture on the field. All pictures with the same shader share one material; values that are set here apply to this picture only.</summary>
public sealed class SpriteMeshWrapper : Component
{
    public const string Daylight = "Nuvi/Mesh2d/SimpleMeshDaylight";

    static readonly Dictionary<string, Material> _materials = [];

    internal Sprite _sprite;
    readonly Dictionary<string, Colour> _colours = [];

    public static IReadOnlyDictionary<string, Material> Materials => _materials;

    /// <summary>The figure that draws the picture, on the same object.</summary>
    public Figure MeshRenderer => field ??= FindOrMake();

    public Sprite Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value) return;
            _sprite = value;
            InitSpriteMesh();
        }
    }

    /// <summary>Is multiplied with the fading of parent objects.</summary>
    public float Alpha { get => MeshRenderer.Own.Alpha ?? 1; set => MeshRenderer.Own.Alpha = value; }

    public Box Rect => MeshRenderer.Bounds;

    public static Material MaterialOf(string shader)
    {
        if (!_materials.TryGetValue(shader, out var material)) _materials[shader] = material = new("material_" + shader);
        // The light of a place tints this material.
        if (shader == Daylight) DaylightSource.RegisterMaterial(material);
        return material;
    }

    public void InitSpriteMesh()
    {
        MeshRenderer.Sprite = _sprite;
        if (_sprite != default) MeshRenderer.Material = MaterialOf(Daylight);
    }

    public void SetColor(string propertyKey, Colour value) => MeshRenderer.Colour = _colours[propertyKey] = value;

    public Colour GetColor(string propertyKey) => _colours.GetValueOrDefault(propertyKey, Colour.White);

    protected override void OnCreated()
    {
        if (_sprite != default) InitSpriteMesh();
    }

    Figure FindOrMake()
    {
        if (Object.Find<Figure>() is { } found) return found;
        var made = new Figure();
        Object.Attach(made);
        return made;
    }
}
