namespace Qel.Vo;

partial class ActorStaticQuestFountain
{
    internal ActorStaticQuestFountain() => Build(StaticTemplate(this).Holding([
        _itemReadyPopupLazy = Later(() => new ItemReadyPopup(420)),
    ]));
}
