namespace Qel.Vo;

partial class ActorUI
{
    internal readonly Picture _image;
    internal readonly SceneObject _borders;
    internal readonly Material _grayMaterial = Material.Grey, _commonMaterial = Material.Common;
    readonly SceneObject _loadingIco, _randomIco;
    readonly ActorUIStateStatic _staticState = new();
    readonly ActorUIStateAnimated _animatedState;
    readonly ActorUIBorders _frame = new();

    internal ActorUI()
    {
        var puppet = new Puppet { Trim = true, Unscaled = true, LetsTouchesThrough = true };
        _animatedState = new(puppet);
        Build(_borders = Layers([
            new SceneObject(_frame, [_image = Picture(default).Hidden(), puppet.Hidden()]).Fill(),
            _loadingIco = Icon(Art.icon_clock).At(Centre).Hidden(),
            _randomIco = Picture(Art.icon_unknown).Fill().Hidden(),
        ]).With(_staticState, _animatedState));
    }
}
