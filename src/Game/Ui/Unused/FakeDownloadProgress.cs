namespace Qel.Vo;

/// <summary>Estimates the progress of a download that does not report it: fast at first, then slower, and then from the beginning again.</summary>
public static class FakeDownloadProgress
{
    public static float GetPercentage(float timeSpent, float bundleSize, float downloadSpeed)
    {
        if (bundleSize == 0)
        {
            Log.Error("bundle size = 0");
            return 0;
        }
        var share = timeSpent / (bundleSize / downloadSpeed);
        if (share >= 1) share -= MathF.Floor(share);
        return 1 - (1 - share) * (1 - share);
    }
}
