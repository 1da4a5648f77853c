namespace Qel.Vo;

/// <summary>Templates for floating bubbles.</summary>
static class BubbleTemplates
{
    const float BigScale = .7f, BigHeight = 56;

    /// <summary>A bubble for things without room on the field.</summary>
    internal static ActorDynamic Small()
    {
        Text count;
        SceneObject badge;
        var glow = Figure(Art.fx_glow).Put(0, -94, 1.5f);
        var actor = Bubble(new(), glow, badge = new SceneObject(null, [Figure(Art.ui_badge).Put(-32, -32, 2), count = Label("2", 36)]).Put(70, -152));
        return actor.With(new BubbleItemsCounter { _counterRoot = badge, _counter = count }, new OnTapBubble { _rewardGlowEffect = glow, tapAudioAction = GlobalEnums.OneShotSoundType.BubblePop });
    }

    /// <summary>A bubble with an extra result of a merge, which can be bought for a limited time.</summary>
    internal static ActorDynamic Big()
    {
        Text time;
        Slider bar;
        var actor = Bubble(new() { _itemScale = BigScale, _itemHeight = BigHeight }, null, ShownOverField(Layers([
            bar = Bar(Art.ui_fill_sun).Size(110, 26),
            time = Label("59:59", 16).Fill(),
        ]).Size(110, 26)).Put(0, -216));
        return actor.With(new OnTapBigBubble { _timerText = time, _progressBar = bar, tapAudioAction = GlobalEnums.OneShotSoundType.BubblePop });
    }

    /// <summary>A bubble that gives a reward for a video ad.</summary>
    internal static ActorDynamic Video()
    {
        var (actor, reward, film) = (new ActorDynamic(), new Figure(), new Figure { Sprite = Art.bubble_video, Part = "film" });
        DynamicTemplate(actor, new SpriteRendererActorVisual(), new Figure(), [reward.Put(0, -94), film]).Attach(actor);
        return actor.With(new OnTapAds { _reward = reward, _film = film, tapAudioAction = GlobalEnums.OneShotSoundType.BubblePop }, new ActorPathMovingComponent { _useFlyEffect = true });
    }

    static ActorDynamic Bubble(BubbleVisual visual, SceneObject? behind, SceneObject label)
    {
        var actor = new ActorDynamic();
        DynamicTemplate(actor, visual, new Figure(), [behind, .. visual.Inside, label]).Attach(actor);
        return actor;
    }
}
