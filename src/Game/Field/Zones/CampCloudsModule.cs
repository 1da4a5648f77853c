namespace Qel.Vo;

/// <summary>The clouds over closed zones.</summary>
public sealed partial class CampCloudsModule : Component
{
    public void Configurate() { }

    public void OnLevelLoaded(IReadOnlyList<CampMarkForSale> marksForSale) { }
}
