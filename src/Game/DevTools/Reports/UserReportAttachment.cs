namespace Qel.Vo;

public sealed record UserReportAttachment(string Name, string FileName, string ContentType, byte[] Content);
