namespace Qel.Vo;

/// <summary>Lets as many offers stand there as there is room for.</summary>
public sealed class OfferButtonCampSizer(OffersButtonsHolder offersButtonsHolder, SceneObject place) : Component, ILateFrame
{
    float _width;

    // The window may change its size.
    void ILateFrame.OnLateFrame()
    {
        var width = place.Rect.Area.Size.X;
        if (width == _width) return;
        _width = width;
        offersButtonsHolder.MaxButtonsCount = (int)((width + OffersButtonsHolder.Gap) / (OfferButton.Width + OffersButtonsHolder.Gap));
        offersButtonsHolder.UpdateOffers();
    }
}
