using Engine;
using Gaming.ClientUtilities;
using Gaming.Facade;
using LocalServices.Cloud;
using Playing;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;

namespace Bench;

/// <summary>The camp of a player who has opened every zone, in the real game with real saves.</summary>
static class WholeCamp
{
    /// <summary>Opens the camp, in the window if there is one. With isClosed, it is that of a new player.</summary>
    public static void Open(bool isClosed = false)
    {
        _ = new GameRun();
        GameContent.List();
        Task.Run(ConfigsLocalLoader.LoadLocalConfigs).Wait();
        PlayerProfile.Initialize(null);
        PlayerProfile.Instance.TutorialModel.LearnAll();
        if (isClosed) TutorialModel.SkipOnboarding(PlayerProfile.Instance);
        else PlayerProfile.Instance.CampModel.OpenedTileGroups.AddRange(Enumerable.Range(1, 100));
        Loop.Begin(() => new FieldHost());
        while (!FieldHost.IsPlayable)
        {
            Loop.Frame(1 / 60f);
            Thread.Sleep(1);                        // workers need real time
        }
    }
}
