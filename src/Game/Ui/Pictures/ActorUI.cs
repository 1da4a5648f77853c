namespace Qel.Vo;

/// <summary>The picture of a thing, bird or resource in a window. It fills the available space.</summary>
public sealed partial class ActorUI : Component
{
    public Picture Image => _image;
    public SceneObject Borders => _borders;

    /// <summary>The type of the thing, bird or resource that is shown.</summary>
    public Enum? ActorType { get; set; }

    public Colour Color
    {
        get => _image.Colour;
        set => _image.Colour = value;
    }

    /// <summary>The number of the latest request. A picture that finishes loading after a newer request is ignored.</summary>
    internal int Request { get; private set; }

    /// <summary>Shows the still picture first, and then the animated one if there is one and isStaticOnly is false.</summary>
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

    /// <summary>Shows the picture in grey, for things that are not available yet.</summary>
    public void SetGray(bool isGray)
    {
        _staticState.SetMaterial(isGray ? _grayMaterial : Material.Common);
        _animatedState.SetMaterial(isGray ? _grayMaterial : _commonMaterial);
    }

    public void SetScaleMode(MathUtil.ScaleMode scaleMode) => _frame.ScaleMode = scaleMode;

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
