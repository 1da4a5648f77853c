/*
 * Reports "reward_comeback" with only the parameters of the base class.
 */
namespace Qel.Vo;

public sealed class AnalyticRewardComebackEvent() : AnalyticEventBase("reward_comeback");
