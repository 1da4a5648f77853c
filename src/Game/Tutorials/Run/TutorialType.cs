namespace Qel.Vo;

public enum TutorialType
{
    Main,
    TV,
    Context,
}
