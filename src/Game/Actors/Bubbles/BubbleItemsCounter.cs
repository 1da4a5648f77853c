namespace Qel.Vo;

/// <summary>Shows the number of things in a bubble if there are several.</summary>
public sealed class BubbleItemsCounter : Component, IActorComponentInitable
{
    const int LOWER_LIMIT = 1;

    Actor _actor = null!;

    public required SceneObject _counterRoot { internal get; init; }
    public required Text _counter { internal get; init; }

    public void InitActor(Actor actor)
    {
        _actor = actor;
        UpdateCounter();
    }

    public void UpdateCounter()
    {
        var count = (_actor.Data as DynamicBubbleItemData)?.Actors.Count;
        _counter.Content = count?.ToString(CultureInfo.InvariantCulture) ?? "";
        _counterRoot.Active = count > LOWER_LIMIT;
    }
}
