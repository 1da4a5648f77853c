namespace Qel.Vo;

partial class QuestTargetUI
{
    static Effect Shine => ArtEffects.Claim() with { Loop = true };

    readonly ActorUI _actorUI = new();
    readonly Picture _icon = Picture(default);
    // What is missing is red, and that is read only on something light.
    readonly Text _progressText = Name("1/3", 22).Inked(0xFFF1D6);
    readonly QuestTargetUIItem _circle, _progressTextBG;

    /// <summary>In a ring so wide, with its number below.</summary>
    internal QuestTargetUI(float size) : base(Shine)
    {
        Picture ring = Picture(default), tick = Picture(default);
        (_circle, _progressTextBG) = (new(ring, Art.ui_goal_main, Art.ui_goal, Art.ui_goal), new(tick, default, default, Art.ui_check));
        Build(Layers([
            Light,
            ring.Fill(),
            _actorUI.Fill(size * .15f),
            _icon.Fill(size * .15f),
            _progressText.At(Bottom, 0, -8),
            tick.At(Bottom, 0, -8).Size(36, 40),
        ]).Size(size, size));
    }

    /// <summary>The picture alone, as large as its place.</summary>
    internal QuestTargetUI() : base(Shine)
    {
        Picture none = Picture(default);
        (_circle, _progressTextBG) = (new(none, default, default, default), new(none, default, default, default));
        Build(Layers([Light, _actorUI.Fill(), _icon.Fill(), Layers([none, _progressText]).Hidden()]));
    }
}
