namespace Qel.Vo;

partial class ActorStaticQuestFountain
{
    internal ActorStaticQuestFountain() => Build(StaticTemplate(this, [
        _itemReadyPopupLazy = Later(() => new ItemReadyPopup(190)),
    ]));
}
