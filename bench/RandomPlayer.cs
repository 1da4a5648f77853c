using System.Numerics;
using Engine;
using Nuvi.Sketch;
using Playing;
using Qel.Vo;
using Qel.Vo.UI;

namespace Bench;

/// <summary>A player who presses at random, and remembers what he did. The same seed makes the same choices.</summary>
abstract class RandomPlayer(int seed, string? folder) : GameRun(folder)
{
    const int Remembered = 24;

    readonly Queue<string> _lately = [];
    int _errors;

    /// <summary>Raised for each fault of the game, with its kind and a description.</summary>
    public event Action<int, string>? Failed;

    /// <summary>What he did last, and the window that was open afterwards.</summary>
    public IEnumerable<string> Lately => _lately;

    protected Random Luck { get; } = new(seed);

    /// <summary>Starts the game, and ends it after this many presses.</summary>
    public abstract void Play(int presses);

    /// <summary>Opens the first scene of the program at a time.</summary>
    protected void Begin(Func<SceneObject> scene, DateTimeOffset now)
    {
        Start(scene, seed: Luck.Next()).Now = now;
        _errors = 0;
        WorkersTurn.Begin();
    }

    protected void Fail(Enum fault, string what) => Failed?.Invoke(Convert.ToInt32(fault), what);

    /// <summary>Reports the errors that the game has logged since the last call.</summary>
    protected void TellErrors(Enum fault)
    {
        for (; _errors < Host.Errors.Count; _errors++) if (!IsExpected(Host.Errors[_errors])) Fail(fault, Host.Errors[_errors]);
    }

    /// <summary>Whether the player has caused an error on purpose.</summary>
    protected virtual bool IsExpected(string error) => false;

    protected void Note(string what)
    {
        _lately.Enqueue($"{Host.Now:MMM d HH:mm:ss}  {what} -> {UIManager.Instance.GetTopWindow()?.GetType().Name ?? "no window"}");
        if (_lately.Count > Remembered) _lately.Dequeue();
    }

    protected static bool CanPress(Button button) => button.Interactable && HeadlessHost.CanTap(button);

    protected string PressButton()
    {
        var buttons = Scene.All<Button>().FindAll(CanPress);
        return buttons.Count == 0 ? Wait() : Press(buttons[Luck.Next(buttons.Count)]);
    }

    /// <summary>Presses a button, sometimes twice, and is interrupted now and then.</summary>
    protected string Press(Button button)
    {
        var name = Tap(button);
        if (Luck.Next(4) == 0) Host.Tap(button);
        return Luck.Next(8) == 0 ? $"{name}{Interrupt()}" : name;
    }

    protected string Tap(Button button)
    {
        // The press may close the window or change the text.
        var name = $"presses \"{button.Object.FindBelow<Text>()?.Content}\" in {button.Object.FindUp<Nuvi.Sketch.Window>()?.GetType().Name ?? "no window"}";
        Host.Tap(button);
        return name;
    }

    // Opens a window or a message that nobody has asked for, while the press still has its effect. While no window is open, there is nothing to cover.
    string Interrupt()
    {
        if (UIManager.Instance.GetTopWindow() == null) return "";
        if (Luck.Next(2) == 0) UIManager.Instance.Show<StoreWindow>();
        else UIManager.Instance.Show<NetworkErrorPopup>(new NetworkErrorPopup.NetworkErrorPopupArg(NetworkErrorPopupType.InternetConnectionError));
        return " and is interrupted";
    }

    protected string Escape()
    {
        Host.Type(ConsoleKey.Escape);
        return "presses Escape";
    }

    protected string PressAnywhere()
    {
        var place = Screen.Size * new Vector2(Luck.NextSingle(), Luck.NextSingle());
        Host.Tap(place);
        return $"touches {place:0}";
    }

    protected string Wait()
    {
        var seconds = MathF.Pow(Luck.NextSingle(), 3) * 4;
        Host.Run(seconds);
        return $"waits {seconds:0.0} s";
    }

    /// <summary>Tries Escape, then a close button, and then anything else.</summary>
    protected string Close(int tries)
    {
        if (tries % 3 == 0) return Escape();
        if (Scene.All<CloseButton>().Select(close => close.Object.Find<Button>()!).FirstOrDefault(CanPress) is { } close) return Press(close);
        return tries % 5 == 0 ? PressAnywhere() : PressButton();
    }
}
