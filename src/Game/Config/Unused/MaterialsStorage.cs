namespace Qel.Vo;

public static class MaterialsStorage
{
    /// <summary>The mist over land that is for sale.</summary>
    public static Material GoldMistMaterial { get; } = new("gold mist") { Gilding = .6f, Glow = .1f };
}
