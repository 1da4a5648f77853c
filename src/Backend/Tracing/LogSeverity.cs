namespace Gaming.Tracing;

public enum LogSeverity { Debug, Info, Warning, Error, Critical }
