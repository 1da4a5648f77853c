namespace Qel.Vo.Events;

public sealed class YourPetsWindowTabLockedEvent(YourPetsWindowTab yourPetsWindowTab) : EventBase
{
    public YourPetsWindowTab YourPetsWindowTab { get; } = yourPetsWindowTab;
}
