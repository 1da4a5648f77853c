namespace Qel.Vo.Events;

public sealed class MainQuestsThreadFinishedEvent : EventBase;
