using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Common.Data;
using Qel.Vo.Configs;
using Qel.Vo.Data;
using Qel.Vo.UI;

namespace Gallery.Pages;

/// <summary>What gives, sells or asks, one window after the other, over the camp. WRENFIELD_WINDOW names one of them, WRENFIELD_LANGUAGE the language.</summary>
sealed class GiftWindows : Page
{
    const float Seconds = 4;

    static readonly Dictionary<string, Action> _windows = new()
    {
        ["chest"] = () => Put(ActorStaticType.Chest_wooden_1).OnTapAction(),
        ["locked"] = () => Put(ActorStaticType.Chest_7).OnTapAction(),
        ["energy"] = () =>
        {
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 12;
            UIManager.Instance.Show<EnergyWindow>(new EnergyWindowArg(IsEnergyNotEnough: true));
        },
        ["full"] = () =>
        {
            PlayerProfile.Instance.ResourcesModel[ResourceType.Energy] = 30;
            UIManager.Instance.Show<EnergyWindow>();
        },
        ["free"] = () =>
        {
            PlayerProfile.Instance.BonusModel.AddBonus(UserBonusConfigStorage.Instance.GetBonus(9003)!);
            UIManager.Instance.Show<EnergyWindow>();
        },
        ["crystals"] = () => UIManager.Instance.Show<StoreWindow>(),
        ["sell"] = () => UIManager.Instance.Show<SellItemWindow>(new SellItemWindowArgs(() => { }, Put(ActorStaticType.Birdhouse_2).Data!)),
        ["bin"] = () => UIManager.Instance.Show<TrashWindow>(new TrashWindowArgs(0, Put(ActorStaticType.Stone_2))),
        ["roof"] = () => UIManager.Instance.Show<LastBirdhouseSellWindow>(),
        ["bubble"] = () =>
        {
            var bubble = new BigBubbleItemData(ActorDynamicType.Big_bubble, default);
            bubble.AddToSpawn(ActorStaticType.Plant_5);
            UIManager.Instance.Show<UnlockBigBubbleWindow>(new UnlockBigBubbleWindowArgs(() => { }, bubble));
        },
        ["days"] = () => UIManager.Instance.Show<EnterRewardWindow>(new EnterRewardWindowArgs(3, new Qel.Vo.Rewards.EnterRewardManager().GetConfigs())),
        ["points"] = () => UIManager.Instance.Show<AnimalPowerWindow>(new AnimalPowerWindowArgs(13, 30, 40, null, null) { Actor = ActorStaticType.MAD_Small_totem_bird, NeedActorCount = 1 }),
    };

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-gift-windows"));
        return Words.Layers([new FieldHost(), new Guide()]);
    }

    static ActorStatic Put(ActorStaticType type)
    {
        var field = FieldHost.Field;
        return field.ActorsLayer.SpawnNewStaticActor(type, field.GroundLayer.GetNearestFreeAliveTile(default)!.position, SpawnCause.Undefined)!;
    }

    sealed class Guide : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Lead());

        static IEnumerator<Wait> Lead()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            if (Enum.TryParse<Language>(Environment.GetEnvironmentVariable("WRENFIELD_LANGUAGE"), out var language)) LocalizationManager.Instance.ChangeLanguage(language);
            var wanted = Environment.GetEnvironmentVariable("WRENFIELD_WINDOW");
            foreach (var (name, show) in _windows)
            {
                if (wanted != null && wanted != name) continue;
                show();
                yield return Wait.RealSeconds(Seconds);
                if (wanted == null) UIManager.Instance.Hide();
            }
        }
    }
}
