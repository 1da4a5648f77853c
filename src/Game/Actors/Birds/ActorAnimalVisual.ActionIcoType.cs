namespace Qel.Vo;

partial class ActorAnimalVisual
{
    /// <summary>What a bird is at work on.</summary>
    public enum ActionIcoType { Water, Static, Building }
}
