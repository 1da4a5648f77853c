namespace Qel.Vo.Events;

public sealed class YourPetsWindowTabTapEvent(YourPetsWindowTab yourPetsWindowTab) : EventBase
{
    public YourPetsWindowTab YourPetsWindowTab { get; } = yourPetsWindowTab;
}
