namespace Qel.Vo;

public interface IActorCountLeft
{
    int CountLeft { get; set; }
}
