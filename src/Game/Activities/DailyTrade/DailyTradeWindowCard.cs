namespace Qel.Vo.UI;

/// <summary>One side of the trade: a picture of the thing, and its count.</summary>
public sealed class DailyTradeWindowCard : Component
{
    readonly ActorUI _actor = new ActorUI().Size(190, 124);
    readonly Text _name = Heading("Poppy"), _level = Label("", 16), _count = Label("x3");

    internal DailyTradeWindowCard(uint tint) => Build(Framed(Art.ui_slot, 24, [
        Tint(tint, [_actor.At(Centre), _level.At(TopLeft, 14, 8), _count.At(BottomRight, 22, 10)]).Fill(9, 9, 9, 48),
        _name.At(Bottom, 0, 15).Size(306, 30),
    ]));

    internal void Show(DailyTradeItem item)
    {
        _actor.SetActorAsync(item.ItemType, true).Forget();
        (_name.Content, _level.Content) = (ActorsHelpers.GetLocalizedName(item.ItemType), ActorsHelpers.GetActorLevelString(item.ItemType, isFullLabel: true));
        _count.Content = $"x{item.Count}";
    }
}
