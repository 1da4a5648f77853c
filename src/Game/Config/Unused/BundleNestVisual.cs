namespace Qel.Vo;

/// <summary>One egg of a nest, in the colours of the nest's birds.</summary>
public sealed class BundleNestVisual(Figure spriteRenderer, EggsStorageModifier.NestEggType nestEggType) : Component
{
    EggsStorageModifier? _eggsStorageModifier;

    public void Configurate(ActorStaticType eggType)
    {
        if (eggType != ActorStaticType.Undefined)
        {
            ActorsStorage.Instance.TryGetStorageModifier(eggType, out _eggsStorageModifier);
            return;
        }
        Log.Error("Egg type not selected");
        Remove();
    }

    public void LoadVisual() => _eggsStorageModifier?.SetEggSprite(spriteRenderer, nestEggType);
}
