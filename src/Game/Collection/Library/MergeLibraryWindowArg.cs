namespace Qel.Vo;

/// <summary>Whose chain is shown, and who asks.</summary>
public sealed record MergeLibraryWindowArg(MergeLibraryWindowArg.OpenSource CurOpenSource, Enum ActorType) : IWindowArgs
{
    public enum OpenSource
    {
        BottomInfo,
        NewItembutton,
    }
}
