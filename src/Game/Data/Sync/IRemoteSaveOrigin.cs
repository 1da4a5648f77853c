using Gaming.Facade;

namespace Qel.Vo;

/// <summary>One way for the player to say who they are.</summary>
public interface IRemoteSaveOrigin
{
    AccessOrigin AccessOrigin { get; }

    /// <summary>Runs whenever a save manager begins.</summary>
    void Init();

    void StartAuthProcess(Action<bool> onAuthEnd);

    /// <summary>Signs out.</summary>
    Task Clear();
}
