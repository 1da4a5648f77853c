namespace Qel.Vo.Configs;

/// <summary>Where the server keeps its files. Every version of the program has a folder of its own.</summary>
public static class ServerWrapper
{
    /// <summary>Scheme and host, and no slash at the end. Without one nothing is downloaded.</summary>
    public static string S3Path { get; set; } = "";

    public static string BundlePath => $"{GetEnvironmentS3Path()}/{Version}/ServerBundle/{ApplicationWrapper.BuildTargetFolder}";

    static int Version => ApplicationWrapper.VersionStringToNumber(null);

    public static string EnvironmentToFolder(ApplicationWrapper.Environmennt environment) => environment switch
    {
        ApplicationWrapper.Environmennt.Production => "production",
        ApplicationWrapper.Environmennt.Development => "development",
        _ => "",
    };

    public static string GetEnvironmentS3Path() => $"{S3Path}/{EnvironmentToFolder(ApplicationWrapper.CurEnvironment)}";

    internal static Uri AddressOf(string config) => new($"{GetEnvironmentS3Path()}/{Version}/settings/{config}.json");
}
