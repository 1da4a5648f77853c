namespace Qel.Vo.Configs;

/// <summary>The addresses of files on the server. Each version of the program has its own folder there.</summary>
public static class ServerWrapper
{
    /// <summary>The scheme and host, without a slash at the end. When empty, nothing is downloaded.</summary>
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
