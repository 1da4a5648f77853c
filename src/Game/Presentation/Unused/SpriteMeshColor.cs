namespace Qel.Vo;

/// <summary>Gives a picture on the field its colour when it is made.</summary>
public sealed class SpriteMeshColor : Component
{
    public required SpriteMeshWrapper SpriteMeshWrapper { get; init; }
    public Colour Color { get; set; } = Colour.White;
    public string PropertyKey { get; set; } = "_Color";

    public void SetColor() => SpriteMeshWrapper.SetColor(PropertyKey, Color);

    protected override void OnCreated() => SetColor();
}
