using Gaming.ConfigurationStorage.Client.V1;

namespace Qel.Vo;

/// <summary>When the game is too old for its online services, shows a message and stops the start.</summary>
public sealed class GameInitializationVersionValidationStage : GameInitializationStage
{
    public static Uri GetEnvUri() => RemoteSaveManager.GetEnvironmentURL(ApplicationWrapper.CurEnvironment);

    public static Version GetVersionByString(string versionMessage)
    {
        ArgumentNullException.ThrowIfNull(versionMessage);
        if (versionMessage.Split('.') is not [var major, var minor, var build, ..]) throw new FormatException($"{versionMessage} is no version");
        return new(Number(major, 1), Number(minor, 0), Number(build, 0), 0);

        static int Number(string text, int otherwise) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : otherwise;
    }

    public override async Task<bool> ProcessStage()
    {
        var valid = await new ConfigurationStorageClient(GetEnvUri()).GetValidClientVersionsAsync();
        if (valid.Min is not { } least || least <= GetVersionByString(ApplicationWrapper.VersionString)) return true;
        UIManager.Instance.Show<ClientUpdatePopup>();
        return await new TaskCompletionSource<bool>().Task;
    }
}
