namespace Nuvi.Sketch;

/// <summary>Gameplay is what birds and the player do on the field; time is all that moves there.</summary>
[Flags]
public enum Standstill { None = 0, Gameplay = 1, Time = 2 }
