using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Plays the sound and the particles of a merge. The particles depend on the merged things, such as petals for flowers and chips for stones.</summary>
public sealed class MergeEffect : Component
{
    public const int BonusMergeCount = 5;
    const int HighestStep = 4;

    readonly MergeEffectSingle[] effects =
    [
        new("flowers", Plant_1, Flower_bushes_1, Fruit_from_tree_1, Fruit_tree_1, Mushrooms_1, Mushrooms_2_1, Mushroom_bushes_1),
        new("stones", Stone_1, Bricks_1, herbal_stone_1, Stone_storage_1),
        new("wood", Log_1, Dead_tree_1, Dark_tree_1, Dry_bush, MushroomLog_1, Birdhouse_1, BBQ_grill_1),
        new("water", water_1, Puddle_1),
        new("crystals", Crystals_1),
    ];
    readonly MergeEffectSingle _birds = new("birds"), _eggs = new("eggs"), _fallbackEffect = new("coins");
    int _chainStep;

    public void EffectAt(Vector3 pos, Enum objectType, int countObjectsInMerge)
    {
        AudioManager.Instance?.AudioSoundModule.PlayEffect(SoundFor(countObjectsInMerge), single: false);
        GroupOf(objectType).Pool.Spawn(pos);
    }

    /// <summary>Raises the pitch of the sound with each merge of a chain.</summary>
    internal void FollowChain(bool goesOn) => _chainStep = goesOn ? Math.Min(_chainStep + 1, HighestStep) : 0;

    AudioFXItem? SoundFor(int count) =>
        count == BonusMergeCount ? SFXStorage.GetSound(GlobalEnums.OneShotSoundType.Merge5)
        : _chainStep == 0 ? SFXStorage.GetSound(GlobalEnums.OneShotSoundType.MergeObjects)
        : new() { Clip = Store.Find<Sound>($"{GlobalEnums.OneShotSoundType.MergeObjects}{_chainStep + 1}") };

    MergeEffectSingle GroupOf(Enum objectType)
    {
        if (objectType is not ActorStaticType type) return _birds;
        if (ActorConfigStorage.Instance.GetStaticObject(type) is not { } row) return _fallbackEffect;
        if (row.Subtype is StaticActorConfig.StaticActorSubtype.Egg or StaticActorConfig.StaticActorSubtype.Nest) return _eggs;
        return Array.Find(effects, effect => effect.IsForIndex(row)) ?? _fallbackEffect;
    }

    /// <summary>One particle effect with the merge chains that use it. A type stands for its whole chain, including the matching chains of trips.</summary>
    sealed class MergeEffectSingle(string bits, params ActorStaticType[] _targetObjects)
    {
        const int TypesOfATrip = 10000;

        HashSet<int>? _chains;

        internal VFXPoolData Pool { get; } = new(() => new(ArtEffects.Merge(ArtEffects.Own[bits])));

        internal bool IsForIndex(StaticActorConfig row)
        {
            _chains ??= [.. _targetObjects.Select(type => ActorConfigStorage.Instance.GetStaticObject(type)?.Merge_chain_id ?? 0)];
            return row.Merge_chain_id != 0 && _chains.Contains(row.Merge_chain_id % TypesOfATrip);
        }
    }
}
