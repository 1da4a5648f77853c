namespace Qel.Vo;

/// <summary>Shows as many offers as fit into the available width.</summary>
public sealed class OfferButtonCampSizer(OffersButtonsHolder offersButtonsHolder, SceneObject place) : Component, ILateFrame
{
    float _width;

    // Checks the width in each frame, since the window size can change.
    void ILateFrame.OnLateFrame()
    {
        var width = place.Rect.Area.Size.X;
        if (width == _width) return;
        _width = width;
        offersButtonsHolder.MaxButtonsCount = (int)((width + OffersButtonsHolder.Gap) / (OfferButton.Width + OffersButtonsHolder.Gap));
        offersButtonsHolder.UpdateOffers();
    }
}
