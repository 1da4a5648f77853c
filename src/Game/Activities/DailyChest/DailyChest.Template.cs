namespace Qel.Vo;

partial class DailyChest
{
    const float Sway = .07f, SwaySeconds = 1.1f;

    readonly Figure _chestSprite;

    internal DailyChest() => Build(new SceneObject(null, [_chestSprite = new Figure { Material = Daylight.Things }, Sparkles(3, 90)]).With(new Collider()));

    // Lets the chest bob up and down.
    protected override void OnEnabled()
    {
        _chestSprite.Object.Position = default;
        _chestSprite.MoveTo(new(0, Sway, 0), SwaySeconds).Ease(Ease.InOutSine).Swing();
    }
}
