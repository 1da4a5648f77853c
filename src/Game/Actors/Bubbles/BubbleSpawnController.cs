namespace Qel.Vo;

/// <summary>Gives a bubble of water for chains of merges.</summary>
public sealed class BubbleSpawnController : Component
{
    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal GameplayHints? _gameplayHints;

    public void OnChainMerge(ChainMergeEvent e)
    {
        var place = _cellConverter.CellToWorld(e.ChainStartPosition);
        _gameplayHints?.ShowStylizedHint("[hint_bonus]", place, HintStyle.Green);
        var bubble = LayersUtility.CreateBubbleData(place);
        for (var left = GetWaterCount(e.ChainCount); left > 0; left--) bubble.AddToSpawn(ActorStaticType.water_1);
        bubble.UseSpawnListOnTap = true;
        _core.ActorsLayer.AddItemToGame(bubble, SpawnCause.Undefined);
    }

    /// <summary>The water for the highest step that the chain has reached.</summary>
    public static int GetWaterCount(int chainCount) =>
        DropConfigStorage.Instance.GetDropsByType(GlobalEnums.EventType.bonus_bubble).Where(step => step.Object_id <= chainCount).MaxBy(step => step.Object_id)?.Value ?? 0;

    protected override void OnCreated() => this.On<ChainMergeEvent>(OnChainMerge);
}
