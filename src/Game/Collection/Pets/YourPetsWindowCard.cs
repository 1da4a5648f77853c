namespace Qel.Vo.UI;

public sealed partial class YourPetsWindowCard : Component;
