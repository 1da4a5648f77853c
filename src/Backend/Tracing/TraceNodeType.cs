namespace Gaming.Tracing;

public enum TraceNodeType { Trace, Span, Log }
