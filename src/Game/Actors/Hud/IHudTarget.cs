namespace Qel.Vo;

/// <summary>An object at which the interface can point.</summary>
public interface IHudTarget
{
    Vector3 HudItemWorldPosition { get; }
}
