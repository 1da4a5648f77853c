namespace Minigames.Scripts;

/// <summary>A limited number of chances. Used ones come back one by one, also while the game is closed.</summary>
public sealed class StoredChances
{
    public int Left { get; set; }

    /// <summary>The time when the next chance comes back.</summary>
    public int NextAt { get; set; }

    /// <summary>True when a chance is left or has come back since the last count.</summary>
    internal bool IsAnyLeft => Left > 0 || NextAt <= TimeController.Timestamp;

    public bool TryUse(int most, int cooldown)
    {
        if (Left < 1) return false;
        if (Left-- == most) NextAt = TimeController.Timestamp + cooldown;
        return true;
    }

    /// <summary>Adds the chances that have come back. Returns the seconds until the next one, or 0 when none is missing.</summary>
    public int CountTime(int most, int cooldown)
    {
        for (; Left < most; Left++, NextAt += cooldown)
            if (NextAt - TimeController.Timestamp is > 0 and var wait)
            {
                // After the clock was set back, waits no longer than one cooldown.
                if (wait > cooldown) NextAt = TimeController.Timestamp + cooldown;
                return Math.Min(wait, cooldown);
            }
        return 0;
    }
}
