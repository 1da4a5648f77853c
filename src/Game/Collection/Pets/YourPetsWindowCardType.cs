namespace Qel.Vo.UI;

public enum YourPetsWindowCardType
{
    Buy,
    Merge3,
    Merge5,
    Info,
}
