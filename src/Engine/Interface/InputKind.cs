namespace Engine;

/// <summary>What may be typed.</summary>
public enum InputKind
{
    /// <summary>Anything.</summary>
    Text,

    /// <summary>Digits, and a minus before them.</summary>
    Number,

    /// <summary>Anything, shown as dots and never copied.</summary>
    Password,
}
