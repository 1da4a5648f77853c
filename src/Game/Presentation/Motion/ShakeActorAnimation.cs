namespace Qel.Vo;

/// <summary>Shakes a thing on living land from time to time, as if something were inside.</summary>
public sealed class ShakeActorAnimation : Component, IFrame
{
    const float Duration = .4f, Amplitude = .04f;
    const int Acceleration = 8;

    internal Vector2 _randomRange = new(6, 18);
    Actor? _targetActor;
    double _animationTime;
    bool _isAnimationActive = true;

    public required SceneObject _target { internal get; init; }

    public void OnFrame()
    {
        if (Clock.Seconds < _animationTime || !_isAnimationActive || !StandsOnLivingLand()) return;
        CalculateNewAnimTime();
        Shake();
    }

    public void CalculateNewAnimTime() => _animationTime = Clock.Seconds + Chance.Between(_randomRange.X, _randomRange.Y);

    public void Shake() => _target.ShakePlace(Amplitude, Duration, Acceleration);

    protected override void OnCreated()
    {
        _targetActor = Object.Find<Actor>();
        CalculateNewAnimTime();
        this.On<OnBeginDragActor>(e => _isAnimationActive = e.TargetActor != _targetActor);
        this.On<OnEndDragActor>(_ => _isAnimationActive = true);
    }

    bool StandsOnLivingLand() =>
        _targetActor is { Data: not null, PlaygroundLayers: not null } && _targetActor.GroundLayer.GetTileData(_targetActor.TilePosition) is { } tile && tile.IsAlive();
}
