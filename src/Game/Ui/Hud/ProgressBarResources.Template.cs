namespace Qel.Vo;

partial class ProgressBarResources
{
    internal ProgressBarResources(ResourceType type, float width)
    {
        _resourceType = type;
        // The fine bar runs along the lower edge, from the icon to the button.
        Bar = FineBar().At(BottomLeft, 58, 15).Size(width - 104, 4);
        Build(Counter(_icon = Icon(UIStorage.Instance.GetStorageData(ResourceType) ?? default, 54), _text = Heading("12 450"), width, Bar));
        _infoWindowOpenButton = Object.Find<Button>();
    }
}
