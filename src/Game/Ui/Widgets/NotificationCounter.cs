namespace Qel.Vo;

/// <summary>A red badge with a number. At 0 there is none.</summary>
public sealed partial class NotificationCounter : Component
{
    public void SetValue(int count)
    {
        _counter.Content = count.ToString(CultureInfo.InvariantCulture);
        Object.Active = count != 0;
    }

    /// <summary>Something is new.</summary>
    public void SetNew() => (_counter.Content, Object.Active) = ("!", true);
}
