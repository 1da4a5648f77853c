namespace Qel.Vo;

/// <summary>A thing, a bird or a resource in a window, as large as its place allows.</summary>
public sealed partial class ActorUI : Component
{
    public Picture Image => _image;
    public SceneObject Borders => _borders;

    /// <summary>A thing's, a bird's or a resource's.</summary>
    public Enum? ActorType { get; set; }

    public Colour Color
    {
        get => _image.Colour;
        set => _image.Colour = value;
    }

    /// <summary>Counts what was asked for: a picture that comes late, after another was wanted, is left out.</summary>
    internal int Request { get; private set; }

    /// <summary>Shows the still picture at once, and then the moving one, if there is one and it is wanted.</summary>
    public async Task SetActorAsync(Enum actorType, bool isStaticOnly)
    {
        var request = Begin(actorType);
        if (_staticState.IsAbleToActive(actorType)) await _staticState.LoadVisualAsync(actorType);
        if (request != Request || isStaticOnly || !_animatedState.IsAbleToActive(actorType)) return;
        await _animatedState.LoadVisualAsync(actorType);
        if (request == Request) _staticState.Disable();
    }

    public void SetActor(Enum actorType, bool isStaticOnly)
    {
        Begin(actorType);
        if (!isStaticOnly && _animatedState.IsAbleToActive(actorType)) _animatedState.LoadVisual(actorType);
        else if (_staticState.IsAbleToActive(actorType)) _staticState.LoadVisual(actorType);
        else _loadingIco.Active = true;
    }

    /// <summary>For what cannot be had yet.</summary>
    public void SetGray(bool isGray)
    {
        _staticState.SetMaterial(isGray ? _grayMaterial : Material.Common);
        _animatedState.SetMaterial(isGray ? _grayMaterial : _commonMaterial);
    }

    public void SetScaleMode(MathUtil.ScaleMode scaleMode) => _frame.ScaleMode = scaleMode;

    /// <summary>What comes is a surprise.</summary>
    public void ShowRandomDropIco()
    {
        Begin(null);
        _randomIco.Active = true;
    }

    public void DisableAll()
    {
        _staticState.Disable();
        _animatedState.Disable();
    }

    int Begin(Enum? actorType)
    {
        (_loadingIco.Active, _randomIco.Active) = (false, false);
        DisableAll();
        ActorType = actorType;
        return ++Request;
    }
}
