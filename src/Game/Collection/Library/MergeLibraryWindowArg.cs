namespace Qel.Vo;

/// <summary>The type whose merge chain is shown, and the place from which the window was opened.</summary>
public sealed record MergeLibraryWindowArg(MergeLibraryWindowArg.OpenSource CurOpenSource, Enum ActorType) : IWindowArgs
{
    public enum OpenSource
    {
        BottomInfo,
        NewItembutton,
    }
}
