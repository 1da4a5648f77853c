namespace Qel.Vo;

/// <summary>A red badge with a number. It is hidden at 0.</summary>
public sealed partial class NotificationCounter : Component
{
    public void SetValue(int count)
    {
        _counter.Content = count.ToString(CultureInfo.InvariantCulture);
        Object.Size(count > 99 ? 44 : 32, 32);
        Object.Active = count != 0;
    }

    /// <summary>Shows an exclamation mark instead of a number.</summary>
    public void SetNew() => (_counter.Content, Object.Active) = ("!", true);
}
