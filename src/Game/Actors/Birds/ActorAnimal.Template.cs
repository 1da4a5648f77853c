/*
 * Assembles a bird from its puppet, visual, animator, name sign, AI and gait, then fits the look
 * template to it.
 */
namespace Qel.Vo;

partial class ActorAnimal
{
    const float Size = .86f;

    readonly BirdNameSign _nameSign = new();

    internal ActorAnimal()
    {
        var puppet = new Puppet { Clips = BirdClips.All, Clip = BirdClips.All["idle"] }.Put(0, 0, Size);
        var (visual, animator) = (new ActorAnimalVisual(), new ActorSkeletonAnimator { _animation = puppet });
        AI = new() { _itemSpawnTransform = Point() };
        // Needs AI to exist already: the beak is the same point as the AI's item spawn point,
        // which is attached to the puppet below.
        Gait = new() { _puppet = puppet, _beak = AI._itemSpawnTransform };
        puppet.Object.Add(AI._itemSpawnTransform);
        Build(DynamicTemplate(this, visual, puppet, [_nameSign]).With(animator, AI, Gait));
        LookTemplates.Fit(this, animator);
    }

    public AnimalAI AI { get; }
    public AnimalGait Gait { get; }

    public Func<HitFX> AttackFX { get; } = HitFX.New;
}
