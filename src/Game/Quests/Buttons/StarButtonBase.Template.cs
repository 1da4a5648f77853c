namespace Qel.Vo;

partial class StarButtonBase
{
    readonly QuestTargetUI _questTargetUI;
    readonly Particles _trailEffect = new() { Effect = ArtEffects.StarTrail() }, _landEffect = new() { Effect = ArtEffects.Counted() };
    readonly ButtonWidget _button;

    /// <summary>The part that flies and bounces, while the button itself keeps its place.</summary>
    private protected readonly SceneObject _root;

    private protected StarButtonBase(float size) => Build(Layers([
        _root = Layers([
            _trailEffect.At(Centre).Hidden(),
            _button = Touch([_questTargetUI = new(size)]).Fill(),
            _landEffect.At(Centre).Hidden(),
        ]),
    ]).Size(size, size));
}
