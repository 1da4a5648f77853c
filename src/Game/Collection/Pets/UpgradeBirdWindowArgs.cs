namespace Qel.Vo.UI;

public sealed record UpgradeBirdWindowArgs(Enum BirdType, int BirdsCount, Action OnClick) : IWindowArgs;
