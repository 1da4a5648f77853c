namespace Minigames.Scripts;

/// <summary>Chances in store. What is used comes back one by one, also while nobody plays.</summary>
public sealed class StoredChances
{
    public int Left { get; set; }

    /// <summary>When the next one comes back.</summary>
    public int NextAt { get; set; }

    public bool TryUse(int most, int cooldown)
    {
        if (Left < 1) return false;
        if (Left-- == most) NextAt = TimeController.Timestamp + cooldown;
        return true;
    }

    /// <summary>Takes in what has come back. Seconds until the next one; 0 when none is missing.</summary>
    public int CountTime(int most, int cooldown)
    {
        for (; Left < most; Left++, NextAt += cooldown)
            if (NextAt - TimeController.Timestamp is > 0 and var wait)
            {
                // A clock that was set back must not make anybody wait longer.
                if (wait > cooldown) NextAt = TimeController.Timestamp + cooldown;
                return Math.Min(wait, cooldown);
            }
        return 0;
    }
}
