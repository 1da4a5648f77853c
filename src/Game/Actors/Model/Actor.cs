namespace Qel.Vo;

public abstract partial class Actor : Component;
