namespace Qel.Vo;

/// <summary>Shows the name of a bird at its feet, or above its head when something in front would hide it.</summary>
public sealed class BirdNameSign : Component
{
    const float Seconds = 2, PopSeconds = .2f, BelowFeet = .85f, AboveHead = .6f;

    readonly Text _name = Label("");
    readonly SceneObject _sign;

    internal BirdNameSign()
    {
        _sign = Framed(Art.ui_sign, 24, [_name.Fill(24, 5, 24, 13)]);
        _sign.Rect.LeastSize = new(96, 58);
        Build(ShownOverField(_sign));
        Object.Active = false;
    }

    /// <summary>With isHeld, the name stays until Hide is called.</summary>
    internal void Show(ActorAnimal bird, bool isHeld)
    {
        _name.Content = bird.Name;
        if (_name.Content == "") return;
        var feet = bird.TransformPosition with { Z = 0 } - new Vector3(0, BelowFeet, 0);
        var isHidden = isHeld || bird.ActorsLayer.GetStaticActorAt(feet) != null;
        Object.WorldPosition = isHidden && bird.ActorVisual?.Bounds is { } seen ? new(bird.TransformPosition.X, seen.Max.Y + AboveHead, 0) : feet;
        Tween.KillAll(_sign);
        (Object.Active, _sign.Scale) = (true, default);
        var pop = _sign.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
        if (!isHeld) new Sequence(_sign).Append(pop).Wait(Seconds).Append(_sign.ScaleTo(0, PopSeconds).Ease(Ease.InBack)).OnComplete(Hide);
    }

    internal void Hide() => Object.Active = false;
}
