namespace Qel.Vo.UI;

public sealed partial class YourPetsWindowTab : Component;
