namespace Gaming.Facade;

/// <summary>Where a login comes from. The names are also those of the token files and of the service.</summary>
public enum AccessOrigin { Guest, Facebook, Google, AppleId }
