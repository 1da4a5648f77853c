using Minigames.Scripts;

namespace MiniGames.Api.Models;

/// <summary>A prize of a minigame; part of a game's saved progress.</summary>
public sealed class ResourceModel
{
    /// <summary>The name of an ActorStaticType.</summary>
    public string Id { get; set; } = "";
    public string Icon { get; set; } = "";
    public string? MiniIcon { get; set; }
    public string Name { get; set; } = "";
    public string Description { get; set; } = "";

    /// <summary>0 common, 1 rare, 2 epic.</summary>
    public int Rarity { get; set; }
    public float HardPrice { get; set; }
    public int Weight { get; set; }
    public int Count { get; set; }

    public Sprite? GetIcon() => ApiInstance.Instance.Api.LoadSprite(Icon);

    public Sprite? GetMiniIcon() => MiniIcon == null ? null : ApiInstance.Instance.Api.LoadSprite(MiniIcon);
}
