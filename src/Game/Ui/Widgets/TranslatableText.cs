namespace Qel.Vo.UI;

/// <summary>Keeps a text translated into the player's language.</summary>
public sealed class TranslatableText : Component
{
    internal bool _isUpdateOnStart = true;
    internal string _key = "";
    internal Text? _text;

    public void SetKey(string key)
    {
        _key = key;
        UpdateLabel();
    }

    public void UpdateLabel()
    {
        if ((_text ??= Object.Find<Text>()) is { } text) text.Content = LocalizationManager.Instance.Translate(_key);
        else Log.Error($"Object {Object} have no text for translate");
    }

    // Translated at once, since a text that appears during an animation would otherwise show its key for a frame.
    protected override void OnCreated()
    {
        this.On<LocalizationUpdateEvent>(_ => UpdateLabel());
        if (_isUpdateOnStart) UpdateLabel();
    }
}
