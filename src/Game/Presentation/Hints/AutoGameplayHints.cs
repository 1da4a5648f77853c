using Qel.Vo.Storage;

namespace Qel.Vo;

/// <summary>Cheers and counts what happens on the field.</summary>
public sealed class AutoGameplayHints(GameplayHints _gameplayHints) : Component
{
    const string ANIMAL_POWER_ICON_TAG = "<sprite=\"wing_icon\" index=0>";

    // More may be told of the same merge.
    const float AboveOthers = 2.6f;

    readonly Dictionary<GameplayContextHintType, double> _cheered = [];

    [Inject] internal VFXPool _vfxPool = null!;

    /// <summary>Names the pictures that hints can hold.</summary>
    internal static void List() => Store.Add(new Dictionary<string, Func<object>> { ["wing_icon"] = () => Art.icon_bird_points });

    protected override void OnCreated()
    {
        EventObserversDisposer.BindGameEventObserver<OnSpawnBonusActor>(this, e => Cheer("[effect_merge_bonus]", e.WorldSpawnPos, GameplayContextHintType.MergeWithBonus));
        EventObserversDisposer.BindGameEventObserver<ResourceTapEvent>(this, OnResourceTap);
        EventObserversDisposer.BindGameEventObserver<OnMerge5ActorsEvent>(this, OnMerge5);
        EventObserversDisposer.BindGameEventObserver<BirdPowerTextEffectEvent>(this, OnBirdPower);
    }

    // A merge that gives many things is cheered once.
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
        Cheer("[effect_merge_x5]", e.MergeWorldPos + new Vector3(0, AboveOthers, 0), GameplayContextHintType.MergeX5);
        _vfxPool.SpawnVFX(VFXType.BonusMerge, e.MergeWorldPos);
    }

    // Birds that grow up can be worth less than before.
    void OnBirdPower(BirdPowerTextEffectEvent e)
    {
        if (GameLevelManager.IsCampOrInGameActivity())
            _gameplayHints.ShowGameplayContextHint($"{ANIMAL_POWER_ICON_TAG} {e.Value:+0;-0;+0}", e.Position, GameplayContextHintType.AnimalSpawn);
    }
}
