namespace Qel.Vo;

public sealed class ActorConstructionStorageData : ActorStorageData;
