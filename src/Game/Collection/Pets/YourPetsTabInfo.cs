namespace Qel.Vo.UI;

public sealed class YourPetsTabInfo;
