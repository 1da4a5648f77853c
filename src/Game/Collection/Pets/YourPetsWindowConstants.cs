namespace Qel.Vo.UI;

static class YourPetsWindowConstants
{
    internal const int BirdsCountThree = 3, BirdsCountFour = 4, BirdsCountFive = 5;

    /// <summary>As few of a kind can be merged.</summary>
    internal const int NumberReadyMerge = 3;
}
