namespace Qel.Vo;

partial class ActorConstruction
{
    readonly SceneObject _consctructionVFX;
    readonly Figure _planned = new();

    internal ActorConstruction()
    {
        _consctructionVFX = new Particles { Effect = ArtEffects.Build() }.Put(0, -40);
        Build(StaticTemplate(this, [_planned.Put(0, -4, .6f), _consctructionVFX, ShownOverField(Layers([
            _progBar = Bar(Art.ui_fill_sun).Size(120, 26),
            _text = Label("0:45", 15).Fill(),
        ]).Size(120, 26)).Put(0, -170)], new SiteVisual()));
    }
}
