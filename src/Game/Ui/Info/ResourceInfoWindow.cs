namespace Qel.Vo;

/// <summary>Explains where a resource comes from and how it can be used.</summary>
[Window("Ui/ResourceInfoWindow", WindowType.Popup, 0)]
public sealed partial class ResourceInfoWindow : Window
{
    ResourceInfoWindowArgs Args => (ResourceInfoWindowArgs)Arguments!;

    public override void UpdateWindow() => StateOf(Args.Resource).Enable(this);

    protected internal override Standstill Stops => Standstill.Gameplay;

    ResourceWindowStateBase StateOf(ResourceType resource) =>
        Array.Find(_states, state => state.Resource == resource) ?? throw new InvalidOperationException($"implement new state, type = {resource}");
}
