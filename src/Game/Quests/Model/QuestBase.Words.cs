namespace Qel.Vo.Quests;

// Methods from which the quest types build their counting and their texts.
partial class QuestBase
{
    /// <summary>False while the place is loaded. Objects that appear then were not made by the player.</summary>
    protected bool IsFieldReady => Core.GroundLayer.IsConfigurated;

    internal ActorStaticType ThingTarget => (ActorStaticType)TargetNumber;
    protected ActorDynamicType BirdTarget => (ActorDynamicType)TargetNumber;

    int TargetNumber => Convert.ToInt32(QuestConfig.QuestItem, CultureInfo.InvariantCulture);

    protected static string Translate(string key, params object[] inputs) => LocalizationManager.Instance.Translate(key, inputs);

    internal static string ProgressText(int progress, int need) => progress >= need ? $"{progress}/{need}" : $"<color=#ff350d>{progress}</color>/{need}";

    /// <summary>Adds the amount that each event is worth.</summary>
    protected void Count<T>(Func<T, int> worth) where T : EventBase => this.On<T>(e =>
    {
        if (worth(e) is not 0 and var amount) AddProgress(amount);
    });

    /// <summary>Adds one for each event that fits.</summary>
    protected void CountEach<T>(Func<T, bool> fits) where T : EventBase => Count<T>(e => fits(e) ? 1 : 0);

    /// <summary>For a goal of a level, also counts the things that are already on the field.</summary>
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

    /// <summary>Once the place is playable, also counts the objects that are already there.</summary>
    protected void CountFromStart(Func<int> onField) => this.On<LevelBecamePlayableEvent>(_ =>
    {
        if (onField() is var found && found > CurProgress) SetProgress(found);
    });

    protected string Amount(string hexColor) => hexColor == "" ? $"{NeedProgress}" : $"<color=#{hexColor}>{NeedProgress}</color>";

    protected static string Level(Enum type) => ActorsHelpers.GetActorLevelString(type, isFullLabel: false) is not "" and var level ? $" ({level})" : "";
}
