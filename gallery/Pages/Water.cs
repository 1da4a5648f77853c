using Engine;
using Gaming.ClientUtilities;
using Qel.Vo;
using Qel.Vo.Data;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Water is poured on dry land, a little and much, until all is green.</summary>
sealed class Water : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = null;
        return Layers([new Pourer { Object = { Survives = true } }, new FieldHost(1, Dry())]);
    }

    static MapData Dry()
    {
        var map = Land.Map(1, -5, -4, GlobalEnums.TileSubType.Default,
        [
            "..........",
            ".oooooooo.",
            ".oooooooo.",
            ".ooo..ooo.",
            ".oo....oo.",
            ".ooo..ooo.",
            ".oooooooo.",
            ".oooooooo.",
            "..........",
        ]);
        foreach (var tile in map.Tiles.Where(tile => tile.IsCanBeHealed())) tile.EnergyLock = 1 + Math.Abs(tile.position.X % 3);
        return map;
    }

    sealed class Pourer : Component
    {
        protected override void OnStarted() => Run(Pour());

        IEnumerator<Wait> Pour()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            foreach (var amount in (int[])[2, 7, 24, 24, 80])
            {
                Scene.First<WaterHealController>()!.Heal(amount, new(0, 0));
                yield return Wait.Seconds(4);
            }
        }
    }
}
