namespace Qel.Utils;

/// <summary>Tints all visible parts that a panel has when it is created.</summary>
public sealed class TintGroup(Colour tintColor, float tintValue = .5f) : Component
{
    List<(Drawn Part, Colour Base)> _grafics = [];

    public void SetTintState(bool isTinted)
    {
        foreach (var (part, colour) in _grafics) part.Colour = isTinted ? colour.Towards(tintColor, tintValue) : colour;
    }

    protected override void OnCreated() => _grafics = [.. Object.All<Drawn>(asleepToo: false).Select(part => (part, part.Colour))];
}
