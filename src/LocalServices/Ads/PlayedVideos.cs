using LocalServices.Windows;
using Qel.Utils;
using Qel.Vo;

namespace LocalServices.Ads;

/// <summary>Stands in for an outside service with films: the birds put on a small show. The game stands still meanwhile.</summary>
public sealed class PlayedVideos : IRewardedVideos
{
    public bool IsReady => true;

    public async Task<bool> Show(string placement)
    {
        var wasPaused = TimeController.IsPausedTime;
        if (!wasPaused) TimeController.PauseTime();
        try { return await ServiceWindow.Ask<bool>(answer => new BirdShow(answer)); }
        finally
        {
            if (!wasPaused) TimeController.ResumeTime();
        }
    }
}
