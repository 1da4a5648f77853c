namespace Qel.Vo;

public enum GameLock
{
    Gameplay,
    AnimationOnField,
}
