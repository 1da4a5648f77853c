using Engine;
using Qel.Vo;
using Qel.Vo.Cheats;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;

namespace Gallery.Pages;

/// <summary>A playground with every cheat and with live values; the shortcuts work on this page alone. The wheel at the bottom opens the list.</summary>
sealed class Cheats : PlacePage
{
    public override SceneObject Open() => Words.Layers([new CheatsWindow(), new StatMonitoringManager(), base.Open()]);

    protected override Task Play(SceneObject guide)
    {
        CheatsWindow.AddPopup<CheatActorStaticPopup>("Things", popup =>
        {
            foreach (var type in Enum.GetValues<ActorStaticType>().Where(type => ActorConfigStorage.Instance.GetStaticObject(type) != null)) popup.AddActorStaticItem(type);
        }, ActiveScene.None);
        CheatsWindow.AddPopup<CheatActorDynamicPopup>("Birds and bubbles", popup =>
        {
            foreach (var type in Enum.GetValues<ActorDynamicType>().Where(type => ActorConfigStorage.Instance.GetDynamicObject(type) != null)) popup.AddActorDynamicItem(type);
        }, ActiveScene.None);
        CheatsWindow.AddPopup<CheatProfileSaveSwitchPopup>("Players", _ => { }, ActiveScene.None);
        CheatsWindow.AddButton("Grow plants", () => GlobalRoutineHolder.StartNewRoutine(guide.Scene!.Container.Get<DropActionFactory>().Create<DropActionGerminationEffect>()
            .Configurate(default, 2, Enumerable.Repeat(ActorStaticType.Plant_1, 8).ToArray()).Launch(FieldHost.Field, null!)), scene: ActiveScene.None);
        CampaignSegmentationManager.Initialize();
        StatMonitoringManager.AddStatMonitor<PlaytimeMonitor>();
        StatMonitoringManager.AddStatMonitor<CampaignMonitor>();
        StatMonitoringManager.AddStatMonitor<UserGroupMonitor>();
        StatMonitoringManager.AddStatMonitor<AdTypeCountMonitor>();
        StatMonitoringManager.AddStatMonitor<AdCacheEnableMonitor>();
        StatMonitoringManager.AddStatMonitor<SaveDisableStatMonitor>();
        StatMonitoringManager.AddStatMonitor<SaveProcessStatMonitor>();
        return Task.CompletedTask;
    }
}
