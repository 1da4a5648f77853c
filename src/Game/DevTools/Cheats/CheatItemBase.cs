namespace Qel.Vo.Cheats;

public abstract partial class CheatItemBase : Component
{
    public ActiveScene Scene { get; set; }
}
