namespace Qel.Vo;

public static class ApplicationWrapper
{
    public enum Environmennt { Production, Development = 2 }

    public static string VersionString => "2.0.0";
    public static string DataPath { get; set; } = AppContext.BaseDirectory;
    public static Environmennt CurEnvironment => Environmennt.Development;

    public static string GetFullVersionString() => "v" + VersionString;

    public static int VersionStringToNumber(string? number) => default;

    public static int StringVersionCompare(string one, string other) => default;
}
