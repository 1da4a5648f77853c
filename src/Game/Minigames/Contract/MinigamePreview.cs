using Minigames.Scripts;
using MiniGames.UI;

namespace Minigames.Api;

/// <summary>What a game shows while it is announced and not open yet.</summary>
public class MinigamePreview : Component
{
    public virtual void Activate(MinigameSelector selector) { }

    public virtual void Deactivate() { }

    public virtual void UpdateLocalization() { }

    public virtual void SetSelector(MinigameSelector selector) { }
}
