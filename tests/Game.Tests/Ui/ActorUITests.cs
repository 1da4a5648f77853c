using Qel.Vo.Configs;

namespace Game.Tests.Ui;

/// <summary>The pictures of things, birds and resources in windows.</summary>
public sealed class ActorUITests : IDisposable
{
    readonly ActorUI _picture = new ActorUI().Size(90, 60);
    readonly HeadlessHost _game;

    public ActorUITests()
    {
        ActorCatalogue.List();
        AssetCatalogue.List();
        _game = new(() => new Canvas().Holding([_picture]));
    }

    public void Dispose()
    {
        Assert.Empty(_game.Errors);
        _game.Dispose();
    }

    [Fact]
    public void Shows_what_was_asked_for_last_and_moves_where_it_can()
    {
        Show(ActorDynamicType.chicken2);
        Assert.Equal(("", "chicken-2"), Seen);
        Show(ResourceType.Coin);
        Assert.Equal(("icon-coin", ""), Seen);
        Show(ActorDynamicType.bubble);
        Assert.Equal(("bubble", ""), Seen);
        Show(ActorDynamicType.chicken2, isStaticOnly: true);
        Assert.Equal(("chicken-2", ""), Seen);
        _picture.ShowRandomDropIco();
        Assert.Equal(("", ""), Seen);
        Show(ActorStaticType.Undefined);
        Assert.Equal(("", ""), Seen);
    }

    [Theory]
    [InlineData(MathUtil.ScaleMode.InscribeBySide, 60)]
    [InlineData(MathUtil.ScaleMode.ConstantNest, 0)]
    public void Fills_its_place_unless_its_size_is_fixed(MathUtil.ScaleMode mode, float height)
    {
        _picture.SetScaleMode(mode);
        Show(ActorDynamicType.chicken2, isStaticOnly: true);
        if (height == 0) height = _picture.Image.Object.Rect.Measure().Y * 1.4f;
        Assert.Equal(height * Screen.Scale, _picture.Image.Object.Rect.WorldArea.Size.Y, 1f);
    }

    (string Still, string Moving) Seen => (Shown<Picture>(p => p.Sprite, _picture.Image), Shown<Puppet>(p => p.Sprite, _picture.Object.FindBelow<Puppet>()!));

    static string Shown<T>(Func<T, Sprite> picture, T look) where T : Drawn => look.Object.IsAwake ? picture(look).Name : "";

    void Show(Enum type, bool isStaticOnly = false)
    {
        _picture.SetActorAsync(type, isStaticOnly).Forget();
        _game.Run(.1f);
    }
}
