namespace Qel.Vo;

public interface IActorReadyToCollect
{
    bool IsReadyToCollect { get; set; }
}
