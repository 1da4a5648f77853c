namespace Qel.Vo;

public abstract class Tutorial;
