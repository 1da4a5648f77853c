namespace Qel.Vo;

/// <summary>A text that appears over the shop button for a moment.</summary>
public sealed partial class ShopButtonHint : Component
{
    const float PopSeconds = .2f, ReadSeconds = 1;

    public void ShowHint(string text)
    {
        Clear();
        _hintText.Content = text;
        new Sequence(_scalableRoot).Append(_scalableRoot.ScaleTo(1, PopSeconds)).Wait(ReadSeconds).Append(_scalableRoot.ScaleTo(0, PopSeconds));
    }

    protected override void OnCreated() => Clear();

    void Clear()
    {
        Tween.KillAll(_scalableRoot);
        (_hintText.Content, _scalableRoot.Scale) = ("", Vector3.Zero);
    }
}
