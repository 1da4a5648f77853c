namespace Qel.Services.Push;

/// <summary>What the system shows while the game is not.</summary>
public interface INotifications
{
    /// <summary>Without one the player is left alone.</summary>
    static INotifications? Service { get; set; }

    /// <summary>Returns a number to cancel it by.</summary>
    int Schedule(string title, string text, TimeSpan later);

    /// <summary>One of an earlier run may be known no more.</summary>
    void Cancel(int id);

    void RemoveShown();
}
