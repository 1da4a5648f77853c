using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using Qel.Vo.Events.Game;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>All texts that float over the field, and the bars over birds and houses.</summary>
sealed class Hints : PlacePage
{
    static readonly string[] _words = ["[hint_bonus]", "[hint_need_more_space]", "[hint_awesome]", "[hint_too_tired]", "[hint_2x_combo]", "[hint_2x_combo]"];

    protected override MapData Map => Land.Meadow(11);

    protected override async Task Play(SceneObject guide)
    {
        var hints = guide.Scene!.Container.Get<GameplayHints>();
        var (coins, house, plant) = (Put(Coin_gold, 3, -2), Put(Birdhouse_3, -3, 3), Put(Plant_4, 0, 4));
        house.Object.Add(new ProgressBarBirdhouse().Put(0, -50));
        var work = new ProgressBarAnimal();
        plant.Object.Add(work.Put(0, -230));
        work.Slider.Object.Active = true;
        work.Slider.Value = .6f;
        while (true)
        {
            foreach (var (i, style) in Enum.GetValues<HintStyle>().Index()) hints.ShowStylizedHint(_words[i], At(-4 + i * 1.5f, -1 - i * .4f), style);
            new ResourceTapEvent(coins, ResourceType.Coin, 25).Invoke();
            new BirdPowerTextEffectEvent(At(-2.5f, .6f), 3).Invoke();
            new BirdPowerTextEffectEvent(At(-.5f, .6f), -1).Invoke();
            new OnMerge5ActorsEvent(At(1.8f, 1), Plant_1).Invoke();
            await Wait.Seconds(.2f);
            new OnSpawnBonusActor(At(4, 1.6f)).Invoke();
            await Wait.Seconds(2);
        }
    }

    static Vector3 At(float x, float y) => Camera.Main!.Object.WorldPosition + new Vector3(x, y, 0);
}
