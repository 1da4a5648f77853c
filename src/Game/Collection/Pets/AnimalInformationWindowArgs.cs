namespace Qel.Vo.UI;

public sealed record AnimalInformationWindowArgs(ActorDynamicType Type) : IWindowArgs;
