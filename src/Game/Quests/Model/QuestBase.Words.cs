namespace Qel.Vo.Quests;

// The words in which kinds of goals say what they count and how they are called.
partial class QuestBase
{
    /// <summary>While a place is filled, nothing that appears was the player's work.</summary>
    protected bool IsFieldReady => Core.GroundLayer.IsConfigurated;

    internal ActorStaticType ThingTarget => (ActorStaticType)TargetNumber;
    protected ActorDynamicType BirdTarget => (ActorDynamicType)TargetNumber;

    int TargetNumber => Convert.ToInt32(QuestConfig.QuestItem, CultureInfo.InvariantCulture);

    protected static string Translate(string key, params object[] inputs) => LocalizationManager.Instance.Translate(key, inputs);

    internal static string ProgressText(int progress, int need) => progress >= need ? $"{progress}/{need}" : $"<color=#ff350d>{progress}</color>/{need}";

    /// <summary>Each such event is worth an amount, or nothing.</summary>
    protected void Count<T>(Func<T, int> worth) where T : EventBase => EventObserversDisposer.BindGameEventObserver<T>(this, e =>
    {
        if (worth(e) is not 0 and var amount) AddProgress(amount);
    });

    /// <summary>Each such event that fits counts one.</summary>
    protected void CountEach<T>(Func<T, bool> fits) where T : EventBase => Count<T>(e => fits(e) ? 1 : 0);

    /// <summary>To win a level, what stands there already counts too.</summary>
    protected void CountGoalOnField()
    {
        if (QuestConfig.is_win_condition)
            for (var onField = ThingsOnField(); CurProgress < onField && !IsComplete;) AddProgress(1);
        CheckProgress();
    }

    protected int ThingsOnField()
    {
        var type = ThingTarget;
        return Core.ActorsLayer.StaticActors.Count(actor => actor.Data!.IsCurType(type));
    }

    /// <summary>All that stands in the place when it can be played counts.</summary>
    protected void CountFromStart(Func<int> onField) => EventObserversDisposer.BindGameEventObserver<LevelBecamePlayableEvent>(this, _ =>
    {
        if (onField() is var found && found > CurProgress) SetProgress(found);
    });

    protected string Amount(string hexColor) => hexColor == "" ? $"{NeedProgress}" : $"<color=#{hexColor}>{NeedProgress}</color>";

    protected static string Level(Enum type) => ActorsHelpers.GetActorLevelString(type, isFullLabel: false) is not "" and var level ? $" ({level})" : "";
}
