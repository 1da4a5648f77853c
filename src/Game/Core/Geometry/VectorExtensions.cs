namespace Nuvi.Sketch;

public static class VectorExtensions
{
    const float Nothing = 1e-5f;

    /// <summary>The vector scaled to length 1, or zero when it is too short to have a direction.</summary>
    public static Vector3 Direction(this Vector3 vector) => vector.Length() is > Nothing and var length ? vector / length : default;

    public static Vector2 Direction(this Vector2 vector) => vector.Length() is > Nothing and var length ? vector / length : default;
}
