namespace Qel.Vo;

/// <summary>What a catalogue entry has beyond its picture and template.</summary>
public abstract class ActorStorageModifier : IActorStorageModifier;
