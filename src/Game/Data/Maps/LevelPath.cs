/*
 * Pairs the start and end points of one path in LevelPathData's list.
 */
namespace Qel.Vo.Data;

[Serializable]
public sealed class LevelPath(Vector2 from, Vector2 to)
{
    Vector2 _from = from;
    Vector2 _to = to;

    public Vector2 From { get => _from; set => _from = value; }
    public Vector2 To { get => _to; set => _to = value; }
}
