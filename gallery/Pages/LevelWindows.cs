using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>Windows at the beginning and end of levels, one after the other. --next names the level that they show.</summary>
sealed class LevelWindows : WindowPage
{
    protected internal override IReadOnlyDictionary<string, Action> Shown { get; } = new Dictionary<string, Action>
    {
        ["start"] = () => UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(Number("WRENFIELD_NEXT", 12))),
        ["timed"] = () => UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(14)),
        ["tired"] = () =>
        {
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 1;
            UIManager.Instance.Show<LevelPlayWindow>(new LevelPlayWindowArg(Number("WRENFIELD_NEXT", 12)));
        },
        ["menu"] = () => UIManager.Instance.Show<MenuWindow>(),
        ["again"] = () => UIManager.Instance.Show<ApproveResetWindow>(),
        ["won"] = () => ShowInLevel<WinScreenWindow>(),
        ["lost"] = () => UIManager.Instance.Show<LoseScreenWindow>(),
        ["bird"] = () => ShowInLevel<ChallengeRewardWindow>(),
    };

    // These windows show the current level, so they open only inside one.
    static void ShowInLevel<T>() where T : Nuvi.Sketch.Window
    {
        if (!GameLevelManager.IsCampOrInGameActivity()) UIManager.Instance.Show<T>();
    }
}
