namespace Qel.Vo;

partial class ProgressBarResources
{
    internal ProgressBarResources(ResourceType type, float width)
    {
        _resourceType = type;
        Build(Counter(_icon = Icon(UIStorage.Instance.GetStorageData(ResourceType) ?? default, 54), _text = Heading("12 450"), width));
        _infoWindowOpenButton = Object.Find<Button>();
    }
}
