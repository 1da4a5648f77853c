namespace Engine;

/// <summary>A tween of any value. "read" stores the start value and returns the method that sets the value for a share of the way.</summary>
sealed class Change(IPart? owner, float seconds, Func<Action<float>> read) : Tween(owner, seconds)
{
    Action<float> _set = _ => { };

    internal override void Read() => _set = read();

    internal override void Show(float share) => _set(share);
}
