namespace Qel.Vo;

partial class ActorAnimalVisual
{
    /// <summary>The icons for a bird's current work.</summary>
    public enum ActionIcoType { Water, Static, Building }
}
