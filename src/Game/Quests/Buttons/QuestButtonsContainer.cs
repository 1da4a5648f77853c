/*
 * Keeps the quest buttons in a column and decides how they appear. UpdateButtons creates the
 * missing ones through Add, which places, configures and records them. When the quest window
 * closes with start positions, these are stored, and the next OnEnabled runs the entrance, except
 * in level 1. Without positions the buttons are shown instantly.
 */
namespace Qel.Vo;

/// <summary>The buttons of the quests at the side of the field.</summary>
public sealed partial class QuestButtonsContainer : Component
{
    const float SecondsBeforeBounce = .8f, SecondsBetween = .1f;

    readonly List<StarButtonBase> _buttons = [];
    IReadOnlyDictionary<int, Vector3> _animationPositions = new Dictionary<int, Vector3>();
    bool _isNeedAnimation;

    [Inject] internal QuestModuleBase _questModule = null!;

    // Removes buttons that were destroyed, as the one of the main thread is after its last quest.
    List<StarButtonBase> Buttons
    {
        get
        {
            _buttons.RemoveAll(button => !button.IsAlive());
            return _buttons;
        }
    }

    /// <summary>Adds buttons for quests that have none yet. Time limits have no button, since the clock shows them.</summary>
    public void UpdateButtons(IEnumerable<QuestBase> activeQuests)
    {
        // ToArray settles which quests lack a button before the first one is added; activeQuests
        // should therefore hold each quest once.
        foreach (var quest in activeQuests.Where(quest => !quest.IsTimer && !Buttons.Exists(button => button.CurQuest == quest)).ToArray())
            if (quest.QuestConfig.is_win_condition) AddMainQuestButton(quest);
            else
            {
                var button = AddSideQuestButton(quest);
                // Index 0 puts the button first, ahead of main quests that were added earlier.
                if (quest.IsMainQuest) button.Object.Index = 0;
                if (quest.IsComplete) button.ChangeState(true);
            }
    }

    public SceneObject AddMainQuestButton(QuestBase quest)
    {
        var button = Add(new StarButtonMainQuest(), quest);
        button.Object.Index = 0;
        return button;
    }

    public StarButtonSideQuest AddSideQuestButton(QuestBase quest) => Add(new StarButtonSideQuest(), quest);

    public void ForceFinishAnimation()
    {
        // Routines stop first, so that a running entrance cannot change the buttons after they are
        // shown.
        StopRoutines();
        foreach (var button in Buttons) button.ShowInstant();
    }

    public void HideAllQuest()
    {
        foreach (var button in Buttons) button.Object.Active = false;
    }

    protected override void OnCreated()
    {
        this.On<LevelBecamePlayableEvent>(_ =>
        {
            if (GameLevelManager.IsCampOrInGameActivity()) ForceFinishAnimation();
        });
        this.On<QuestGettingWindowClosedEvent>(OnMissionAdded);
        this.On<LevelTutorialConfiguratedEvent>(_tvButton.Configurate);
        CheatsWindow.AddButton("Complete Quests", CompleteQuests);
    }

    protected override void OnEnabled()
    {
        if (GameLevelManager.CurLevelID == 1) ForceFinishAnimation();
        else if (_isNeedAnimation) Run(ShowAnimated());
    }

    /// <summary>
    /// Ends an entrance that is cut short, so that no button is left halfway.
    /// </summary>
    protected override void OnDisabled() => ForceFinishAnimation();

    T Add<T>(T button, QuestBase quest) where T : StarButtonBase
    {
        Object.Add(button);
        // The new button went to the end, so this moves the button of _tvButton behind it and
        // keeps it last.
        _tvButton.Object.Index = Object.Children.Length - 1;
        button.Configurate();
        button.SetQuest(quest);
        _buttons.Add(button);
        return button;
    }

    void OnMissionAdded(QuestGettingWindowClosedEvent e)
    {
        if (e.AnimationStartPositions == null)
        {
            ForceFinishAnimation();
            return;
        }
        (_isNeedAnimation, _animationPositions) = (true, e.AnimationStartPositions);
    }

    IEnumerator<Wait> ShowAnimated()
    {
        // Cleared at the start, so that enabling the container again does not repeat the entrance
        // until new positions arrive.
        _isNeedAnimation = false;
        // Buttons with a stored position fly in from it, the others bounce one after another: the
        // button at index 2 gets 0.8 + 0.1 * 2 = 1 second. The routine ends when all of them have
        // finished.
        yield return Wait.For([.. Buttons.Select((button, i) => _animationPositions.TryGetValue(button.QuestID, out var place)
            ? button.ShowFlyRoutine(0, place, i)
            : button.ShowBounceRoutine(SecondsBeforeBounce + SecondsBetween * i))]);
    }

    void CompleteQuests()
    {
        // Adds just what is missing, so a quest at 3 of 10 gets 7. The copy keeps the loop valid
        // if progress changes the list of missions.
        foreach (var quest in _questModule.AllMissions.ToArray()) quest.AddProgress(quest.NeedProgress - quest.CurProgress);
    }
}
