namespace Qel.Vo.UI;

public sealed record RewardComebackWindowArgs(IReadOnlyList<RewardComebackData> RewardComebackData) : IWindowArgs;
