namespace Qel.Vo;

public interface IActorStorageModifier;
