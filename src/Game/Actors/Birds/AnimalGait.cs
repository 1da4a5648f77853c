namespace Qel.Vo;

/// <summary>Animates the movement of a bird. The steps match its speed, and a standing bird looks around, pecks and preens.</summary>
public sealed partial class AnimalGait : Component, IActorComponentInitable, ILateFrame
{
    enum Pose { Standing, Walking, Flying, Held }

    // Stride: the distance that the smallest bird's feet cover in a second of the walk clip, in world units.
    const float Stride = 1.17f * .86f, Slowest = .08f, Fastest = 7, ArtUnits = 102.4f;

    // The tip of the beak, from its joint.
    static readonly Vector2 _tip = new(15, -4);

    internal Puppet _puppet = null!;
    internal SceneObject _beak = null!;
    ActorAnimal _bird = null!;
    SleepAnimation? _sleep;
    Vector3 _lastPlace;
    Pose _pose;
    bool _isFlying;
    float _size = 1, _untilWhim;

    /// <summary>Scale by the bird's level, 1 to 4.</summary>
    static ReadOnlySpan<float> Sizes => [.86f, 1, 1.12f, 1.2f];

    void IActorComponentInitable.InitActor(Actor actor)
    {
        _bird = (ActorAnimal)actor;
        _sleep = Object.Find<SleepAnimation>();
        _size = Sizes[Math.Clamp((_bird.Config?.Level ?? 1) - 1, 0, Sizes.Length - 1)];
        _lastPlace = _bird.TransformPosition;
        _untilWhim = Whims.Pause();
    }

    /// <summary>Plays the first clip of a new bird.</summary>
    internal void Appear(bool isHatched) => Play(isHatched ? "hatch" : "happy");

    internal void Play(string clip, bool loop = false)
    {
        _puppet.Speed = 1;
        _puppet.Play(clip, loop);
        _untilWhim = Whims.Pause() + (loop ? 0 : _puppet.Length(clip));
    }

    /// <summary>Plays the clip once, faster or slower than normal to fit the given seconds.</summary>
    internal void Play(string clip, float seconds)
    {
        Play(clip);
        if (seconds > 0) _puppet.Speed = _puppet.Length(clip) / seconds;
    }

    /// <summary>Hops with every second blow of the work: up with the swing, down with the hit.</summary>
    internal Sequence HopInTime(string clip, float height)
    {
        var seconds = _puppet.Length(clip);
        return new Sequence(_bird).Append(Tween.Value(_bird, () => 0, LiftTo, height, seconds / 4)).Append(Tween.Value(_bird, () => height, LiftTo, 0, seconds / 4).Ease(Ease.InQuad)).Wait(seconds * 1.5f).Loop().OnEnd(() => LiftTo(0));
    }

    /// <summary>Ends the clip of the work.</summary>
    internal void Rest()
    {
        _puppet.Speed = 1;
        if (_sleep is { IsAsleep: true }) Play("sleepy", loop: true);
        else _puppet.Clear();
    }

    void ILateFrame.OnLateFrame()
    {
        Move();
        if (_beak.Children is [_, ..]) HoldItem();
    }

    void Move()
    {
        var place = _bird.TransformPosition;
        var way = Vector3.Distance(place, _lastPlace);
        _lastPlace = place;
        if (Clock.Delta <= 0) return;
        var speed = way / Clock.Delta;
        // At very high speeds the bird was moved by something else, so it keeps its pose.
        var pose = _bird.IsUserInteracted ? Pose.Held : _isFlying ? Pose.Flying : speed < Slowest ? Pose.Standing : speed < Fastest ? Pose.Walking : _pose;
        if (pose != _pose) Take(pose);
        if (pose == Pose.Walking) _puppet.Speed = speed / (Stride * _size);
        else if (pose == Pose.Standing && (_untilWhim -= Clock.Delta) <= 0) FollowWhim();
    }

    void Take(Pose pose)
    {
        var last = _pose;
        _pose = pose;
        switch (pose)
        {
            case Pose.Held: Play("carried", loop: true); break;
            case Pose.Flying: Play("fly", loop: true); break;
            case Pose.Walking: Play("walk", loop: true); break;
            case Pose.Standing when last is Pose.Held or Pose.Flying: Play("land"); break;
            // The bird may have started a clip for its work in the frame in which it arrived, so only a walk clip is ended.
            case Pose.Standing when _puppet.Playing() == "walk": Rest(); break;
            default: _puppet.Speed = 1; break;
        }
    }

    // Lifts the bird but leaves its shadow on the ground.
    void LiftTo(float height)
    {
        if (!_puppet.IsAlive()) return;
        _puppet.Object.Position = _puppet.Object.Position with { Y = height };
        _puppet.PlacePart("shadow", new(0, height * ArtUnits / _puppet.Object.Scale.X));
    }

    // Moves the carried item with the beak.
    void HoldItem()
    {
        var place = _puppet.PlaceOf("beak") + _tip * _size;
        _beak.Put(place.X, -place.Y);
    }

    void FollowWhim()
    {
        _untilWhim = Whims.Pause();
        if (_puppet.Playing() == "idle" && _bird.IsEnoughEnergy) Play(Whims.Next());
    }
}
