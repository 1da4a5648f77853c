namespace Qel.Vo;

/// <summary>What a player writes to the makers, and what helps them to understand it.</summary>
public sealed class UserReport
{
    public string Summary { get; set; } = "";
    public Dictionary<string, string> Fields { get; } = [];
    public Dictionary<string, string> DeviceMetadata { get; } = [];
    public Dictionary<string, string> Dimensions { get; } = [];
    public List<string> Events { get; } = [];
    public List<UserReportAttachment> Attachments { get; } = [];
}
