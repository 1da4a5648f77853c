namespace Qel.Vo;

/// <summary>Pictures and animations shown beside the text of a dialog, by the tags in the dialog table.</summary>
public sealed class TutorialStorage
{
    internal Dictionary<string, SpriteData> _dialogIcons = [];
    internal Dictionary<string, AnimationData> _animationDatas = [];

    /// <summary>Shows its own sprite, or else the icon of an object type. MadActorStaticType replaces that type on a trip.</summary>
    public sealed class SpriteData
    {
        public ActorStaticType ActorStaticType;
        public ActorStaticType MadActorStaticType;
        public ActorDynamicType ActorDynamicType;
        public Sprite? Sprite;
        public Vector2 Position;
        public Vector2 Size;
        public float TextRightOffset;

        Enum ActorType =>
            MadActorStaticType != ActorStaticType.Undefined && GameLevelManager.IsInGameActivity() ? MadActorStaticType
            : ActorStaticType != ActorStaticType.Undefined ? ActorStaticType
            : ActorDynamicType;

        public Sprite? GetSprite() => Sprite ?? ActorsStorage.Instance.GetStorageData(ActorType)?.GetIcon();
    }

    public sealed class AnimationData(string animationResourcesPath)
    {
        /// <summary>Makes a new copy with each call.</summary>
        public SceneObject? AnimationTemplate => Store.New<SceneObject>(animationResourcesPath);
    }

    public SpriteData? GetDialogSprite(string tag) => _dialogIcons.GetValueOrDefault(tag);

    public AnimationData? GetAnimationData(string tag) => _animationDatas.GetValueOrDefault(tag);
}
