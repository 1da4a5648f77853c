namespace Qel.Vo;

public sealed partial class ResourceCountersPanel : Component;
