using Engine;
using KAdsKitSdk;
using static Engine.Words;

namespace LocalServices.Ads;

/// <summary>Replaces a banner advertisement: a strip with birds at the edge of the screen. It lets touches through.</summary>
public sealed class BirdBanner : Component
{
    const float Width = 468, Height = 60, Bird = 54;
    const int Front = 29000;

    static readonly string[] _birds = ["chicken-2", "duck-3", "goose-2", "turkey-1", "pheasant-3"];

    BirdBanner(Side edge, float offset) => Build(Layers([
        new Canvas { Order = Front }.Holding([
            new Picture { Sprite = new("ui-scene"), Slice = 14, LetsTouchesThrough = true }.Size(Width, Height).At(edge, 0, offset).Holding([
                Even(0, [.. _birds.Select(bird => Layers([new Picture { Sprite = new(bird), Trim = true, LetsTouchesThrough = true }.Size(Bird, Bird).At(Side.Bottom, 0, 4)]))]),
            ]),
        ]),
    ]));

    /// <summary>Opens a banner that survives changes of the scene.</summary>
    internal static BirdBanner Open(BannerPosition position, float offset)
    {
        var banner = new BirdBanner(position == BannerPosition.Top ? Side.Top : Side.Bottom, offset);
        Scene.AllOpen[^1].Root.Add(banner.Object);
        banner.Object.Survives = true;
        return banner;
    }
}
