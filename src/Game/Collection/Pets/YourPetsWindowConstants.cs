namespace Qel.Vo.UI;

static class YourPetsWindowConstants
{
    internal const int BirdsCountThree = 3, BirdsCountFour = 4, BirdsCountFive = 5;

    /// <summary>The least number of equal birds or eggs for a merge.</summary>
    internal const int NumberReadyMerge = 3;
}
