namespace Qel.Vo;

/// <summary>A number of equal things, with the result of their merge.</summary>
public sealed class MergeActorLabelWidgetState : Component
{
    readonly List<ActorUI> _mergeActors;
    readonly ActorUI _getActor = Thing();

    internal MergeActorLabelWidgetState(int count)
    {
        _mergeActors = [.. Enumerable.Range(0, count).Select(_ => Thing())];
        Build(Layers([Strip([
            new SceneObject(new Stack { Gap = 8 }, [
                .. _mergeActors.SelectMany((thing, i) => (SceneObject?[])[i > 0 ? BigNumber("+") : null, thing]),
                Icon(Art.ui_grow, 34),
                _getActor,
            ]).Fill(22, 6, 22, 12),
        ]).Height(80)]));
    }

    internal void Enable(Enum from, Enum to)
    {
        Object.Active = true;
        foreach (var thing in _mergeActors) thing.SetActorAsync(from, false).Forget();
        _getActor.SetActorAsync(to, false).Forget();
    }

    internal void Disable() => Object.Active = false;

    static ActorUI Thing() => new ActorUI().Size(56, 56);
}
