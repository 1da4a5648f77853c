namespace Qel.Vo;

partial class DiscoveryWindowSection
{
    readonly Text _title = Heading("").Aligned(Left), _count = Note("").Aligned(Right);
    readonly UIListPool<DiscoveryWindowItem> _itemsPool = new(() => new DiscoveryWindowItem(), Grid(DiscoveryWindowItem.ItemsInRow, 20, []));

    internal DiscoveryWindowSection() => Build(Column(10, [Row(12, [_title.Grow(), _count]).Height(28), _itemsPool]));
}
