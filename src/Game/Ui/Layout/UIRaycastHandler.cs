/// <summary>Cannot be seen, and takes touches.</summary>
public sealed class UIRaycastHandler : Drawn;
