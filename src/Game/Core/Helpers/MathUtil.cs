namespace Qel.Vo;

public static class MathUtil
{
    public enum ScaleMode
    {
        Inscribe,
        InscribeBySide,
        ConstantNest,
        ConstantResources,
    }

    const float NestScale = 1.4f, ResourcesScale = .8f;

    /// <summary>A random point inside the circle, not only on its edge.</summary>
    public static Vector3 GetRandomPointOnCircle(Vector3 circleCenter, float radius) => OnGround(circleCenter, Chance.InDisc() * radius);

    public static Vector3 RandomPointOnCircleEdge(Vector3 centerPos, float radius) => OnGround(centerPos, Chance.InDisc().Direction() * radius);

    /// <summary>The angles are in degrees and are applied about z, then x, then y.</summary>
    public static Vector3 RotatePointAroundPivot(Vector3 point, Vector3 pivot, Vector3 angles)
    {
        var radians = angles * (MathF.PI / 180);
        return pivot + Vector3.Transform(point - pivot, Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z));
    }

    /// <summary>Rotates counter-clockwise on the ground plane.</summary>
    public static Vector3 RotateVector(Vector3 vector, float degrees)
    {
        var (sin, cos) = Math.SinCos(degrees * (MathF.PI / 180));
        return new((float)(vector.X * cos - vector.Y * sin), (float)(vector.Y * cos + vector.X * sin), 0);
    }

    /// <summary>The factor by which content is scaled to fit its frame.</summary>
    public static float RescaleRectByBorders(Vector2 outRect, Vector2 inRect, ScaleMode scaleMode) => scaleMode switch
    {
        ScaleMode.Inscribe => InscribeRect(outRect, inRect, isBySide: false),
        ScaleMode.InscribeBySide => InscribeRect(outRect, inRect, isBySide: true),
        ScaleMode.ConstantNest => NestScale,
        ScaleMode.ConstantResources => ResourcesScale,
        _ => 1,
    };

    /// <summary>Shrinks content that is too large. With isBySide, small content is also enlarged until one side touches the frame.</summary>
    public static float InscribeRect(Vector2 outRect, Vector2 inRect, bool isBySide)
    {
        var share = inRect / outRect;
        var largest = MathF.Max(share.X, share.Y);
        return largest > 1 || isBySide && largest > 0 ? 1 / largest : 1;
    }

    public static float InscribeRect(bool isResources) => isResources ? ResourcesScale : NestScale;

    public static float BytesToMb(long bytes) => bytes / 1024f / 1024f;

    /// <summary>Compares the percentage with a random number from 0 to 100, so even 0 percent hits occasionally.</summary>
    public static bool IsPercentsHit(int percents) => Chance.Whole(0, 101) <= percents;

    /// <summary>The middle of the sprite's upper edge, in world coordinates.</summary>
    public static Vector2 GetSpriteTopBound(Drawn spriteRenderer)
    {
        var bounds = spriteRenderer.Bounds;
        return new(bounds.Centre.X, bounds.Max.Y);
    }

    static Vector3 OnGround(Vector3 centre, Vector2 way) => new(centre.X + way.X, centre.Y + way.Y, 0);
}
