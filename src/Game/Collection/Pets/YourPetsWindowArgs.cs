namespace Qel.Vo.UI;

public sealed record YourPetsWindowArgs(List<YourPetsWindowData> YourPetsWindowData) : IWindowArgs;
