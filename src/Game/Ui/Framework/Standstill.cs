namespace Nuvi.Sketch;

/// <summary>The parts of the game that a window pauses: Gameplay for birds and the player on the field, Time for everything that moves there.</summary>
[Flags]
public enum Standstill { None = 0, Gameplay = 1, Time = 2 }
