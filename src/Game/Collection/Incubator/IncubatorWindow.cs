namespace Qel.Vo.UI;

/// <summary>Puts an egg into a hatchery, and shows how long it takes.</summary>
public sealed class IncubatorWindow : Window
{
    /// <summary>Nothing can be asked yet, so the nearest egg goes in.</summary>
    internal static void Offer(IncubatorWindowArgs args)
    {
        var incubator = args.Incubator;
        if (!incubator.IsEmpty) return;
        var egg = incubator.ActorsLayer.StaticActors
            .Where(actor => ActorsHelpers.IsEgg(actor.StaticData!.ObjectType) && actor.IsAvailableToAction())
            .MinBy(actor => Vector3.DistanceSquared(actor.TransformPosition, incubator.TransformPosition));
        if (egg != null) incubator.SetEgg(egg);
        else incubator.GameplayHints?.ShowStylizedHint("[incubator_no_eggs]", incubator.TransformPosition, HintStyle.Red);
    }
}
