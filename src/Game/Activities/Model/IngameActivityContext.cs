namespace Qel.Vo;

/// <summary>A trip to another island.</summary>
public sealed class IngameActivityContext : GameSceneNonLevelContext;
