namespace Qel.Vo.Data;

[Serializable]
public sealed class MinigamesModel : IPlayerModel
{
    List<MinigameItem> _minigameItems = [];
    bool _needToUpdateChances;
    int _curDay;

    public MinigameItem? ActiveGame => _minigameItems.ElementAtOrDefault(0);
    public MinigameItem? AnnounceGame => _minigameItems.ElementAtOrDefault(1);
    public bool NeedToUpdateChances => _needToUpdateChances;

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }

    public MinigameItem? GetMinigameItem(MinigameType type) => _minigameItems.Find(item => item.MinigameType == type);

    public List<MinigameItem> GetMinigameItems() => _minigameItems;

    public bool TryInitializeMinigames() => default;

    public void ActivateAnnouncedGame() { }

    public void RecalculateEnededEvents() { }

    public bool TryApplyChancesUpdate() => default;
}
