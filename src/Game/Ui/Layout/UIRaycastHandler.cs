/// <summary>An invisible area that takes touches.</summary>
public sealed class UIRaycastHandler : Drawn;
