namespace Qel.Vo;

/// <summary>A message from a player to the developers, with data that helps to understand it.</summary>
public sealed class UserReport
{
    public string Summary { get; set; } = "";
    public Dictionary<string, string> Fields { get; } = [];
    public Dictionary<string, string> DeviceMetadata { get; } = [];
    public Dictionary<string, string> Dimensions { get; } = [];
    public List<string> Events { get; } = [];
    public List<UserReportAttachment> Attachments { get; } = [];
}
