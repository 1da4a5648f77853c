namespace Qel.Vo;

public sealed class DropActionMergeStatic : DropAction;
