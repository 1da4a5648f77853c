using Step = Qel.Vo.Configs.IngameActivityTrophyRoadConfigStorage.TrophyRoadStepConfig;

namespace Qel.Vo.UI;

/// <summary>A step of the prize road: the prize for everybody, the numbered medal, and the prize for owners of the golden ticket.</summary>
public sealed class TrophyRoadWindowCard : Component
{
    internal const float Width = 152, Gap = 10, MedalHeight = 76;
    const float UnlockSeconds = .1f;

    static readonly Sprite _notReached = Art.ui_medal.In(".gold{--hi:#F3EBDD;--lt:#E3D7C4;--md:#D3C5AF;--dk:#B5A48C;--ink:#8A7863}");

    readonly TrophyRoadRewardCard _rewardCardFree = new(isFree: true), _rewardCardPremium = new(isFree: false);
    readonly Picture _stage = Piece(new Picture { Sprite = _notReached }).At(Centre).Size(56, 56);
    readonly Text _stepLabel = Label("7").At(Centre, 0, -1).Size(56, 30);
    readonly Particles _vfxStage = new Particles { Effect = ArtEffects.Claim() }.At(Centre).Hidden();
    TrophyRoadRewards _rewards = null!;

    internal TrophyRoadWindowCard() => Build(Column(0, [_rewardCardFree, Layers([_vfxStage, _stage, _stepLabel]).Height(MedalHeight), _rewardCardPremium]).Width(Width));

    internal event Action? Pressed
    {
        add { _rewardCardFree.Pressed += value; _rewardCardPremium.Pressed += value; }
        remove { _rewardCardFree.Pressed -= value; _rewardCardPremium.Pressed -= value; }
    }

    internal event Action<SceneObject, Enum>? Asked
    {
        add { _rewardCardFree.Asked += value; _rewardCardPremium.Asked += value; }
        remove { _rewardCardFree.Asked -= value; _rewardCardPremium.Asked -= value; }
    }

    /// <summary>The number of the step, counted from 1.</summary>
    internal int Step { get; private set; }

    internal void Setup(TrophyRoadRewards rewards, Step config, int step)
    {
        (_rewards, Step, _stepLabel.Content, _vfxStage.Object.Active) = (rewards, step, $"{step}", false);
        _rewardCardFree.Setup(rewards.Reward(config, step, isFree: true));
        _rewardCardPremium.Setup(rewards.Reward(config, step, isFree: false));
    }

    internal void UpdateState(bool isReached)
    {
        _stage.Sprite = isReached ? Art.ui_medal : _notReached;
        _rewardCardFree.UpdateState(_rewards.IsTaken(Step, isFree: true), isReached && _rewards.CanTake(Step, isFree: true), isLocked: false);
        _rewardCardPremium.UpdateState(_rewards.IsTaken(Step, isFree: false), isReached && _rewards.CanTake(Step, isFree: false), !_rewards.HasTicket);
    }

    /// <summary>Lights the medal when the bar reaches it.</summary>
    internal void Reach()
    {
        _vfxStage.Object.Active = true;
        UpdateState(isReached: true);
    }

    /// <summary>Delays each lock by its step, so that they fall one after the other.</summary>
    internal IEnumerator<Wait> UnlockPremium() => _rewardCardPremium.UnlockAnimation(Step * UnlockSeconds);

    internal Vector2 PlaceOf(bool isFree) => (isFree ? _rewardCardFree : _rewardCardPremium).ScreenPlace;
}
