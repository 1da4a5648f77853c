namespace Qel.Vo;

public static class MaterialsStorage
{
    /// <summary>Mist over land that is for sale.</summary>
    public static Material GoldMistMaterial { get; } = new("gold mist") { Gilding = .6f, Glow = .1f };
}
