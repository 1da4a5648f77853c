namespace Qel.Vo.Events;

public sealed class YourPetsWindowTabUnselectedEvent(YourPetsWindowTab yourPetsWindowTab, YourPetsTabInfo yourPetsTabInfo) : EventBase
{
    public YourPetsWindowTab YourPetsWindowTab { get; } = yourPetsWindowTab;
    public YourPetsTabInfo YourPetsTabInfo { get; } = yourPetsTabInfo;
}
