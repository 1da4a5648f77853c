namespace Qel.Vo.UI;

/// <summary>Day is the one that can be claimed now. DropConfigs has the rewards of all days.</summary>
public sealed record EnterRewardWindowArgs(int Day, IReadOnlyDictionary<int, DropConfig> DropConfigs) : IWindowArgs;
