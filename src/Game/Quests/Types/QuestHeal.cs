namespace Qel.Vo.Quests;

/// <summary>Counts healed land.</summary>
public sealed class QuestHeal : QuestBase
{
    public override void MakeActive() => CountEach<OnHealEvent>(e => e.TileData.IsAlive());

    // A save contains flying water as if it had arrived, so the land that it heals counts too.
    public override QuestSaveDataBase GetSaveData()
    {
        var save = base.GetSaveData();
        if (save is QuestCountSaveData counted) counted.Count += GameLevelManager.CurrentMapData?.Tiles.Count(tile => tile.IsHealedSoon()) ?? 0;
        return save;
    }

    public override string GetQuestDescription(string hexColor) => Translate("[mission_heal]", Amount(hexColor));
}
