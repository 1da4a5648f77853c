namespace Nuvi.Sketch;

public sealed class UICommand;
