namespace Qel.Vo.UI;

/// <summary>A flying picture with sparks that can be turned on before it starts.</summary>
public sealed class AnimatedResource : ActorParticleUi
{
    readonly Particles _fx = new Particles { Effect = ArtEffects.Counted() }.Hidden();

    public AnimatedResource() => Object.Add(_fx);

    public Rect RectTransform => Object.Rect;
    public SceneObject FX => _fx;
}
