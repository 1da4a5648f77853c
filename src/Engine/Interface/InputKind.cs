namespace Engine;

/// <summary>What can be typed into an input field.</summary>
public enum InputKind
{
    /// <summary>Any text.</summary>
    Text,

    /// <summary>Digits, with or without a minus in front.</summary>
    Number,

    /// <summary>Any text, shown as dots and never copied.</summary>
    Password,
}
