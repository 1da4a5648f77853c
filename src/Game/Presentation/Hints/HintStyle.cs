/*
 * Lists the colour styles that PredefinedHintStyles turns into gradients and outlines.
 */
namespace Qel.Vo;

public enum HintStyle
{
    Default,
    Red,
    Yellow,
    Blue,
    Green,
    Purple,
}
