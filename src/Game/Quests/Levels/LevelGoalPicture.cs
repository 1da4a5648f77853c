namespace Qel.Vo;

/// <summary>Shows the goals of a level in its landscape. A single object stands between two of those it is merged from.</summary>
public sealed class LevelGoalPicture : Component
{
    readonly Picture _land = Framed(Art.ui_scene, 14);
    readonly ActorUI _thing = new(), _left = new(), _right = new();
    readonly Picture _drop = Picture(Art.water_drop), _leftBush = Picture(Art.dry_bush), _rightBush = Picture(Art.dry_bush);
    readonly SceneObject _things, _healing;
    readonly UIListPool<QuestTargetUI> _several = new(() => new QuestTargetUI(), new SceneObject(new Stack { Gap = 36, Even = true }));

    internal LevelGoalPicture() => Build(Framed(Art.ui_slot, 24, [
        _land.Fill(10, 10, 10, 14),
        _things = Layers([_left.At(Bottom, -148, 24).Size(130, 130), _right.At(Bottom, 148, 24).Size(130, 130).Mirrored(), _thing.At(Bottom, 0, 18).Size(176, 166)]),
        _healing = Layers([_leftBush.At(Bottom, -156, 24).Size(130, 112), _rightBush.At(Bottom, 156, 24).Size(130, 112).Mirrored(), _drop.At(Bottom, 0, 20).Size(170, 160)]),
        _several.Parent.Fill(40, 20, 40, 24),
    ]));

    internal void Show(IReadOnlyList<QuestBase> goals, Biome season)
    {
        _land.Sprite = season == Biome.Summer ? Art.ui_scene : Art.ui_scene.In($"{season}".ToLowerInvariant());
        var (goal, isSingle) = (goals[0].QuestConfig, goals.Count == 1);
        var isHealing = goal.cond == GlobalEnums.Conditions.heal;
        (_things.Active, _healing.Active) = (isSingle && !isHealing, isSingle && isHealing);
        if (!isSingle) foreach (var quest in goals) _several.GetNext().SetMission(quest);
        _several.DeactNonActive();
        if (!_things.Active) return;
        _thing.SetActorAsync(goal.QuestItem, true).Forget();
        foreach (var beside in (ActorUI[])[_left, _right]) beside.SetActorAsync(GetSource(goal.QuestItem), true).Forget();
    }

    // The object that merges into this one. Without such an object, the same type again.
    static Enum GetSource(Enum type) => ActorConfigStorage.Instance.AllActorsConfigs.FirstOrDefault(row => type.Equals(row.Evolve))?.ObjectTypeGeneric ?? type;
}
