namespace Qel.Vo;

/// <summary>Sends a bird to attack a bug, an enemy that runs about.</summary>
public sealed class DropActionAttack : DropActionAnimalTask
{
    public ActorBugEnemy EnemyActor { get; private set; } = null!;

    protected override Type Sequence => typeof(SpecificAttackDynamicSequence);

    public DropActionAttack Configurate(ActorAnimal actor, ActorBugEnemy enemy)
    {
        EnemyActor = enemy;
        Mark(actor, enemy, "[ui_animal_attack]")?.StartTargetFollow();
        return this;
    }

    protected override void SetTarget() => CurActor.CurAttackDynamicEnemy = EnemyActor;
}
