using Gaming.Facade;

namespace Qel.Vo;

/// <summary>A way for the player to sign in.</summary>
public interface IRemoteSaveOrigin
{
    AccessOrigin AccessOrigin { get; }

    /// <summary>Called whenever a save manager is created.</summary>
    void Init();

    void StartAuthProcess(Action<bool> onAuthEnd);

    /// <summary>Signs the player out.</summary>
    Task Clear();
}
