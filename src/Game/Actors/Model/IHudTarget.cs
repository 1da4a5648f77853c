namespace Qel.Vo;

/// <summary>Something that a part of the interface can point at.</summary>
public interface IHudTarget
{
    Vector3 HudItemWorldPosition { get; }
}
