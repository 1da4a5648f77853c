namespace Qel.Vo.UI;

/// <summary>The day that can be claimed, and what each day brings.</summary>
public sealed record EnterRewardWindowArgs(int Day, IReadOnlyDictionary<int, DropConfig> DropConfigs) : IWindowArgs;
