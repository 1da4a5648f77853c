namespace Qel.Vo;

/// <summary>Whether a player sees films or has their rewards without.</summary>
public sealed class AnalyticUserAdStateEvent : AnalyticEventBase
{
    readonly bool _isEnable;

    public AnalyticUserAdStateEvent(bool isEnable) : base("user_ads_enable") => (_isEnable, EventTargetModule) = (isEnable, AnalyticModule.Adjust);

    public override Dictionary<string, object> GetParams() => new() { ["is_enable"] = _isEnable };
}
