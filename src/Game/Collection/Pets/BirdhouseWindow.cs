namespace Qel.Vo.UI;

/// <summary>Wakes birds for crystals.</summary>
public sealed class BirdhouseWindow : Window
{
    /// <summary>Nothing can be asked yet, so the one whose turn it is wakes for the usual price.</summary>
    internal static void Offer(BirdhouseWindowArgs args)
    {
        var house = args.Birdhouse;
        var price = GeneralConfigStorage.Instance.GetGeneralParam("bird_refill_price")?.IntValue ?? 0;
        if (house.HaveBirds && PlayerProfile.Instance.ResourcesModel.SubtractResource(ResourceType.Crystal, price)) house.ReleaseAnimalFullRefilled(house.Animals[0].Actor);
    }
}
