namespace Qel.Vo;

partial class ActorBugEnemy
{
    const float Size = .86f;

    readonly Puppet _puppet = new() { Clips = ArtClips.Bugs, Clip = ArtClips.Bugs["idle"] };
    readonly ActorSkeletonAnimator _skeletonAnimation;
    readonly ActorAnimalVisual _visual;

    internal ActorBugEnemy()
    {
        var direction = new ObjectMoveDirection();
        Build(DynamicTemplate(this, _visual = new() { _moveDirection = direction }, _puppet.Put(0, 0, Size))
            .With(direction, _skeletonAnimation = new() { _animation = _puppet, _movingAnimation = "crawl" }));
    }
}
