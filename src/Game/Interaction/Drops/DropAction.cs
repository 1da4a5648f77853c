namespace Qel.Vo;

public abstract class DropAction;
