namespace Qel.Vo;

public sealed partial class BirdhousesContainer : Component
{
    /// <summary>Seconds until the last bird there has rested.</summary>
    public static int GetAllBirdHouseEndTime(IngameActivityType ingameActivityType) => default;
}
