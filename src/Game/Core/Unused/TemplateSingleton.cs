namespace Qel.Vo;

/// <summary>A component with a single instance, created from its template on first use.</summary>
public abstract class TemplateSingleton<T> : Component where T : TemplateSingleton<T>, new()
{
    static T? _instance;

    public static T? Instance => _instance.IsAlive() ? _instance : _instance = Make();

    protected abstract string TemplateResourcesPath { get; }

    static T? Make() => Store.New<T>(new T().TemplateResourcesPath) is { } copy ? OpenScene.Place(copy) : null;
}
