namespace Qel.Vo;

public sealed partial class CampContext : Component
{
    public static bool IsAutoMergeWindowAvailable(PlayerProfile profile) => default;
}
