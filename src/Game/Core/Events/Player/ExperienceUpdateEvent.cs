namespace Qel.Vo.Events.Game;

public sealed class ExperienceUpdateEvent : EventBase;
