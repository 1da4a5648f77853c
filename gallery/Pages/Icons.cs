using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.Storage;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Icons that windows use for resources, quests and trips.</summary>
sealed class Icons : Page
{
    public override SceneObject Open()
    {
        LocalizationManager.Instance.Show(TextFiles.Read());
        ActorCatalogue.List();
        AssetCatalogue.List();
        var icons = UIStorage.Instance;
        IngameActivityType[] trips = [IngameActivityType.Madagascar, IngameActivityType.Atlantis];
        return Layers(
        [
            new Camera { Background = 0x9CCB6B },
            new Canvas().Holding([Column(10,
            [
                Shown("Resources", 50, Enum.GetValues<ResourceType>().Select(type => icons.GetStorageData(type))),
                Shown("Piles", 80, Enum.GetValues<ResourceType>().Select(type => icons.GetResourcePile(type))),
                Shown("Quests", 35, Enum.GetValues<GlobalEnums.Conditions>().Select(condition => icons.GetStorageData(condition))),
                .. trips.Select(trip => Shown($"{trip}", 80, Pictures(icons, trip))),
                Row(20, [icons.GetOfferButton("offer_sign_60")!(), icons.GetOfferButton("offer_sign_61")!()]).Height(110),
            ]).Fill(16)]),
        ]);
    }

    static IEnumerable<Sprite?> Pictures(UIStorage icons, IngameActivityType trip)
    {
        var info = icons.IngameActivityWindowSprites[trip];
        return
        [
            icons.GetIngameActivityIcon(trip), icons.GetIngameActivityAvatars(trip), info.PlayEventSprite, info.EarnRewardSprite, info.OpenNewZoneSprite,
            info.TrophyRoadPlayEventSprite, info.TrophyRoadEarnRewardSprite, info.TrophyRoadOpenNewZoneSprite,
            info.SpecialPlayEventSprite, info.SpecialEarnRewardSprite, info.SpecialOpenNewZoneSprite,
        ];
    }

    static SceneObject Shown(string name, float size, IEnumerable<Sprite?> sprites) =>
        Box([Row(6, [Line(name).Width(110), .. sprites.Where(sprite => sprite != null).Select(sprite => Icon(sprite!.Value, size))]).Fill(12, 4, 12, 4)]).Height(size + 18);
}
