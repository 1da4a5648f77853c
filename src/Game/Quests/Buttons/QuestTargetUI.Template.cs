namespace Qel.Vo;

partial class QuestTargetUI
{
    static Effect Shine => ArtEffects.Claim() with { Loop = true };

    readonly ActorUI _actorUI = new();
    readonly Picture _icon = Picture(default), _ground = Picture(default);
    // Missing progress is red, which is readable only on a light colour.
    readonly Text _progressText = Name("1/3", 22).Inked(0xFFF1D6);
    readonly QuestTargetUIItem _circle, _progressTextBG;

    /// <summary>Shows the picture in a ring of this size, with the progress below.</summary>
    internal QuestTargetUI(float size) : base(Shine)
    {
        Picture ring = Picture(default), tick = Picture(default);
        (_circle, _progressTextBG) = (new(ring, Art.ui_goal_main, Art.ui_goal, Art.ui_goal), new(tick, default, default, Art.ui_check));
        Build(Layers([
            Light,
            ring.Fill(),
            _ground.Fill(size * .08f, size * .42f, size * .08f, size * .08f),
            _actorUI.Fill(size * .15f),
            _icon.Fill(size * .15f),
            _progressText.At(Bottom, 0, -8),
            tick.At(Bottom, 0, -8).Size(36, 40),
        ]).Size(size, size));
    }

    /// <summary>Shows only the picture, which fills its place.</summary>
    internal QuestTargetUI() : base(Shine)
    {
        Picture none = Picture(default);
        (_circle, _progressTextBG) = (new(none, default, default, default), new(none, default, default, default));
        Build(Layers([Light, _ground.Fill(-16, 66, -16, -6), _actorUI.Fill(), _icon.Fill(), Layers([none, _progressText]).Hidden()]));
    }
}
