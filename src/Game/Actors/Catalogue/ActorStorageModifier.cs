namespace Qel.Vo;

/// <summary>Base of additional data for a catalogue entry.</summary>
public abstract class ActorStorageModifier : IActorStorageModifier;
