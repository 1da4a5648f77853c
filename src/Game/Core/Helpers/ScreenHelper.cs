namespace Qel.Vo;

public static class ScreenHelper
{
    public enum AnchoredSide { Undefined = -1, Left, Right, Bottom }

    /// <summary>The distance of the safe area from each screen edge. RightOffset is negative.</summary>
    public readonly record struct SafeAreaOffset(float LeftOffset, float RightOffset, float BottomOffset)
    {
        public static SafeAreaOffset operator /(SafeAreaOffset offset, float scale) => new(offset.LeftOffset / scale, offset.RightOffset / scale, offset.BottomOffset / scale);
    }

    static readonly HashSet<string> _tabletAspectRatios = ["4:3", "16:10"];

    public static Vector2 ScreenCenter => Screen.Size / 2;

    /// <summary>The part of the screen, in pixels, that no notch or rounded corner covers.</summary>
    public static Box SafeArea => DeviceArea ?? new(default, Screen.Size);

    /// <summary>Null on a desktop, where the whole window is safe.</summary>
    internal static Box? DeviceArea { get; set; }

    public static SafeAreaOffset GetSafeAreaOffset() => new(SafeArea.Min.X, SafeArea.Max.X > 0 ? SafeArea.Max.X - Screen.Size.X : 0, SafeArea.Min.Y);

    /// <summary>Empty for unknown ratios and for most portrait screens.</summary>
    public static string GetAspectRatio(float width, float height)
    {
        if (width <= 0 || height <= 0)
        {
            Log.Error($"Aspect ratio define exception, will be skipped: a screen of {width} × {height}");
            return "";
        }
        return (width / height).ToString("F2", CultureInfo.InvariantCulture) switch
        {
            "0.56" => "9:16",
            "0.67" => "2:3",
            "1.25" => "5:4",
            "1.33" or "1.43" => "4:3",
            "1.50" => "3:2",
            "1.56" or "1.60" => "16:10",
            "1.67" or "1.77" or "1.78" => "16:9",
            "2.37" or "2.39" => "21:9",
            _ => "",
        };
    }

    /// <summary>Whether windows use the layout for tablets.</summary>
    public static bool IsTabletAspectRatio()
    {
        var ratio = GetAspectRatio(Screen.Size.X, Screen.Size.Y);
        Log.Info($"Cur aspect ratio {ratio}");
        return _tabletAspectRatios.Contains(ratio);
    }
}
