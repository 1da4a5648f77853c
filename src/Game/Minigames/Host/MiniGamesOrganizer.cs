using MiniGames.Api;

namespace Minigames.Scripts;

/// <summary>The body of the minigames window: a list of games, and the one that is played.</summary>
public sealed class MiniGamesOrganizer : Component
{
    public static MiniGamesOrganizer? Instance { get; private set; }

    public bool ContainsGame(string id) => false;

    public bool GetIsEventStarted(string id) => false;

    public void CreateSelector(string id, float time, float delay) { }

    public void UpdateSelector(string id, float time, float delay) { }

    public void MoveEventToActiveState(string id) { }

    public void MoveEventToWaitingState(string id) { }

    public void EndEvent(string id) { }

    public void OpenFirstSelector() { }
}
