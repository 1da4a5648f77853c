using Qel.Vo.UI.RewardAnimation;

namespace Qel.Vo;

partial class DiscoveryWindow
{
    // Keeps the info bubble within the width of the page.
    const float BesidePage = 68;

    // In the order of DiscoveryTabType. Undefined has no tab, so the index is the value minus 1.
    readonly DiscoveryWindowTab[] _tabs =
    [
        new(DiscoveryTabType.Chest, "[win_library_tab_chests]", Art.chest_3),
        new(DiscoveryTabType.Resource, "[win_library_tab_resources]", Art.goods_coin_5),
        new(DiscoveryTabType.Landscape, "[win_library_tab_landscape]", Art.rock_4),
        new(DiscoveryTabType.Plant, "[win_library_tab_plants]", Art.meadow_plant_4),
        new(DiscoveryTabType.Building, "[win_library_tab_buildings]", Art.birdhouse_1),
        new(DiscoveryTabType.Bird, "[win_library_tab_birds]", Art.chicken_2),
    ];

    readonly UIListPool<DiscoveryWindowSection> _sectionsPool = new(() => new DiscoveryWindowSection(), Column(22, []));
    readonly Scroll _scroll;
    readonly ActorInfoPopupInWindow _bubble;

    public DiscoveryWindow()
    {
        _sectionsPool.Parent.Get<Stack>().Align = Top;
        _scroll = Shelf(_sectionsPool);
        _bubble = new(_scroll);
        var crystals = new FakeCrystalCounter();
        Build(Page("[win_library_title]", 1120, 624, [
            Layers([Even(14, [.. _tabs]).Fill(0, 20, 0, 0), crystals.With(new ResourceAnimationTarget(ResourceType.Crystal, crystals.Icon)).At(TopLeft, 10, -36)]).Height(106),
            _scroll.Grow(),
        ]).Holding([Layers([_bubble]).Fill(BesidePage, 0, BesidePage, 0)]));
    }
}
