namespace Engine;

/// <summary>A particle. Its place is in picture units from the effect's foot: to the right, away over the ground, up.</summary>
struct Particle
{
    internal int Stream, Number;
    internal float Age, Life, Big, Angle, Spin, Phase;
    internal Vector3 Place, Speed;

    /// <summary>Place of the effect in the world when the particle began.</summary>
    internal Vector2 Origin;

    /// <summary>Moves the particle; returns false when its life is over.</summary>
    internal bool Step(Emitter nature, float seconds)
    {
        Age += seconds;
        if (Age >= Life) return false;
        Speed *= MathF.Exp(-(float)nature.Drag * seconds);
        Speed.Z -= (float)nature.Fall * seconds;
        Place += Speed * seconds;
        Angle += Spin * seconds;
        if (nature.Land >= 0 && Place.Z < 0) Land((float)nature.Land);
        if (nature.Along && Speed.LengthSquared() > 100) LookAhead();
        return true;
    }

    /// <summary>Points in the direction of the flight. Angles are clockwise.</summary>
    internal void LookAhead() => Angle = -MathF.Atan2(Speed.Y + Speed.Z, Speed.X) * 180 / MathF.PI;

    void Land(float bounce)
    {
        Place.Z = 0;
        Speed = new(Speed.X * .6f, Speed.Y * .6f, -Speed.Z * bounce);
        Spin *= .3f;
        if (Speed.Z < 40) (Speed, Spin) = (default, 0);
    }
}
