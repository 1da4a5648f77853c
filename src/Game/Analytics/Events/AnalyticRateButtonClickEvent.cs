namespace Qel.Vo;

/// <summary>The question how the game is liked was closed.</summary>
public sealed class AnalyticRateButtonClickEvent(bool isRated) : AnalyticEventBase("rate_us")
{
    public override Dictionary<string, object> GetParams() => new() { ["is_rated"] = isRated };
}
