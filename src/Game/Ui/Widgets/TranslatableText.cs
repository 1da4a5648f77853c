namespace Qel.Vo.UI;

/// <summary>Keeps a text in the player's language.</summary>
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

    // Not a frame later: what wakes in the middle of a movement would show its key.
    protected override void OnCreated()
    {
        EventObserversDisposer.BindGameEventObserver<LocalizationUpdateEvent>(this, _ => UpdateLabel());
        if (_isUpdateOnStart) UpdateLabel();
    }
}
