namespace Qel.Vo;

/// <summary>Lets what opening land brings wait until the land was seen.</summary>
sealed class LandFirstFilter : IUiWindowFilter
{
    public bool CanBeExecuted(Type windowType) => windowType != typeof(QuestGettingWindow) && windowType != typeof(LevelUpScreen);
}
