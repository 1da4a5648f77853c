namespace Engine;

/// <summary>Difference between a part's pose and its drawing; y down, degrees clockwise.</summary>
record struct JointPose(Vector2 Place, float Turn, Vector2 Scale, bool? IsShown)
{
    internal static readonly JointPose Rest = new(default, 0, Vector2.One, null);

    /// <summary>The movement about the part's own joint.</summary>
    internal readonly Matrix3x2 Movement => MovementAbout(default);

    /// <summary>The movement, with the rotation about another point.</summary>
    internal readonly Matrix3x2 MovementAbout(Vector2 centre) =>
        Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Turn * MathF.PI / 180, centre) * Matrix3x2.CreateTranslation(Place);

    /// <summary>Interpolates towards another pose. Visibility changes at once.</summary>
    internal readonly JointPose Towards(JointPose other, float share) =>
        new(Vector2.Lerp(Place, other.Place, share), float.Lerp(Turn, other.Turn, share), Vector2.Lerp(Scale, other.Scale, share), other.IsShown);
}
