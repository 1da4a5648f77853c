namespace Qel.Vo;

/// <summary>One way for the player to say who they are.</summary>
public interface IRemoteSaveOrigin
{
    void Init();

    void StartAuthProcess(Action<bool> onAuthEnd);

    Task Clear();
}
