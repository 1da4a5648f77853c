namespace Gaming.Facade;

/// <summary>Kind of account used for a login. The names are also used for token files and by the service.</summary>
public enum AccessOrigin { Guest, Facebook, Google, AppleId }
