namespace Qel.Vo;

/// <summary>Sets the colour of a picture on the field when it is created.</summary>
public sealed class SpriteMeshColor : Component
{
    public required SpriteMeshWrapper SpriteMeshWrapper { get; init; }
    public Colour Color { get; set; } = Colour.White;
    public string PropertyKey { get; set; } = "_Color";

    public void SetColor() => SpriteMeshWrapper.SetColor(PropertyKey, Color);

    protected override void OnCreated() => SetColor();
}
