namespace Qel.Vo;

public enum HintStyle
{
    Undefined = 0,
    Red = 1,
    Green = 4,
}
