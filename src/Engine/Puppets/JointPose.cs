namespace Engine;

/// <summary>How far a part is from how it is drawn: y down, degrees clockwise.</summary>
record struct JointPose(Vector2 Place, float Turn, Vector2 Scale, bool? IsShown)
{
    internal static readonly JointPose Rest = new(default, 0, Vector2.One, null);

    /// <summary>About its own joint.</summary>
    internal readonly Matrix3x2 Movement => MovementAbout(default);

    /// <summary>Turned about another point.</summary>
    internal readonly Matrix3x2 MovementAbout(Vector2 centre) =>
        Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Turn * MathF.PI / 180, centre) * Matrix3x2.CreateTranslation(Place);

    /// <summary>On the way to another pose; what is hidden or shown jumps.</summary>
    internal readonly JointPose Towards(JointPose other, float share) =>
        new(Vector2.Lerp(Place, other.Place, share), float.Lerp(Turn, other.Turn, share), Vector2.Lerp(Scale, other.Scale, share), other.IsShown);
}
