using Qel.Vo.Storage;

namespace Qel.Vo;

/// <summary>Shows hints for events on the field, such as bonus merges and new bird points.</summary>
public sealed class AutoGameplayHints(GameplayHints _gameplayHints) : Component
{
    const string ANIMAL_POWER_ICON_TAG = "<sprite=\"wing_icon\" index=0>";

    readonly Dictionary<GameplayContextHintType, double> _cheered = [];

    [Inject] internal VFXPool _vfxPool = null!;

    /// <summary>Registers the icons that hints can contain.</summary>
    internal static void List() => Store.Add(new Dictionary<string, Func<object>> { ["wing_icon"] = () => Art.icon_bird_points });

    protected override void OnCreated()
    {
        this.On<OnSpawnBonusActor>(e => Cheer("[effect_merge_bonus]", e.WorldSpawnPos, GameplayContextHintType.MergeWithBonus));
        this.On<ResourceTapEvent>(OnResourceTap);
        this.On<OnMerge5ActorsEvent>(OnMerge5);
        this.On<BirdPowerTextEffectEvent>(OnBirdPower);
    }

    // When a merge gives several things, only one cheer is shown.
    void Cheer(string key, Vector3 place, GameplayContextHintType type)
    {
        if (_cheered.TryGetValue(type, out var last) && last == Clock.Seconds) return;
        _cheered[type] = Clock.Seconds;
        _gameplayHints.ShowGameplayContextHint(LocalizationManager.Instance.Translate(key), place, type);
    }

    void OnResourceTap(ResourceTapEvent e) => _gameplayHints.ShowGameplayContextHint(
        $"+{e.RewardAmount}", e.Actor.TransformPosition, GameplayContextHintType.ResourceCount, UIStorage.Instance.ResourceFonts.GetValueOrDefault(e.Type));

    void OnMerge5(OnMerge5ActorsEvent e)
    {
        Cheer("[effect_merge_x5]", e.MergeWorldPos, GameplayContextHintType.MergeX5);
        _vfxPool.SpawnVFX(VFXType.BonusMerge, e.MergeWorldPos);
    }

    // The value can be negative, since merged birds can be worth less than before.
    void OnBirdPower(BirdPowerTextEffectEvent e)
    {
        if (GameLevelManager.IsCampOrInGameActivity())
            _gameplayHints.ShowGameplayContextHint($"{ANIMAL_POWER_ICON_TAG} {e.Value:+0;-0;+0}", e.Position, GameplayContextHintType.AnimalSpawn);
    }
}
