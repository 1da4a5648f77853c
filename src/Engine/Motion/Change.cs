namespace Engine;

/// <summary>A tween of values: reads where they are when it begins, and then sets them for each share of the way.</summary>
sealed class Change(IPart? owner, float seconds, Func<Action<float>> read) : Tween(owner, seconds)
{
    Action<float> _set = _ => { };

    internal override void Read() => _set = read();

    internal override void Show(float share) => _set(share);
}
