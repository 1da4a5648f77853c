namespace Qel.Vo;

partial class ActorStaticEnemy
{
    readonly Puppet _animation = new() { Clips = ArtClips.Things };
    readonly SceneObject _health;
    readonly Slider _progBar;
    readonly Text _text;

    internal ActorStaticEnemy()
    {
        _health = ShownOverField(Layers([_progBar = Bar(Art.ui_fill_sun).Size(120, 28), _text = Label("", 17).Fill()]).Size(120, 28)).Hidden();
        Build(StaticTemplate(this, [_animation.Hidden(), _health]));
    }
}
