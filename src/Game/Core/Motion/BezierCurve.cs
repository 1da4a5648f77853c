namespace Qel.Vo;

/// <summary>A cubic curve from P0 to P3. P1 and P2 are its control points.</summary>
public readonly record struct BezierCurve(Vector3 P0, Vector3 P1, Vector3 P2, Vector3 P3)
{
    /// <summary>0 gives the start and 1 the end. Values outside continue the curve.</summary>
    public Vector3 CalculatePoint(float t)
    {
        var u = 1 - t;
        return P0 * (u * u * u) + P1 * (3 * u * u * t) + P2 * (3 * u * t * t) + P3 * (t * t * t);
    }

    /// <summary>A unit vector at right angles, randomly to one side or the other.</summary>
    public static Vector3 GeneratePerpendicularVector(Vector3 vector) =>
        (Chance.Whole(0, 2) == 1 ? new Vector3(-vector.Y, vector.X, 0) : new Vector3(vector.Y, -vector.X, 0)).Direction();

    /// <summary>A random bend or S-shape from start to end. Its control points are at most "range" beside the straight line.</summary>
    public static BezierCurve GenerateRandomCurve(Vector3 start, Vector3 end, float range)
    {
        var turn = Chance.Whole(1, 3) == 2 ? 1 : -1;
        var reach = Chance.Between(-range, range);
        var (first, second) = (GeneratePerpendicularVector(end - start), GeneratePerpendicularVector(end - start));
        return new(start, start + reach * first, end + turn * reach * second, end);
    }

    /// <summary>A random curve that first swings back behind the start.</summary>
    public static BezierCurve GenerateRandomCurveWithBackOffset(Vector3 start, Vector3 end, float range, float returnDistance)
    {
        var behind = start - (end - start).Direction() * returnDistance + Aside();
        var halfway = start + (end - start) * .5f + Aside();
        return new(start, behind, halfway, end);

        Vector3 Aside() => new(Chance.InDisc() * Chance.Between(-range, range), 0);
    }
}
