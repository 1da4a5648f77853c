namespace Qel.Vo;

/// <summary>Plans the drop of a bird: a merge, or the work under it.</summary>
public sealed class DragAndDropProcessDynamic : DragAndDropProcess
{
    public void BeginDrag(Cell lastCellPos)
    {
        SetTileDropPossible(true);
        SelectionController.ClearAllSelected();
        SelectionController.DraggedActorSelection.StartDrag(CurActor!, null);
        LastTile = lastCellPos;
    }

    public void Drag(Cell cell)
    {
        LastTile = cell;
        Calculate();
    }

    public override void Calculate()
    {
        base.Calculate();
        if (!CurActor.IsAlive()) return;
        if (CurActor is ActorAnimal animal && !TryMegreActor()) PlanWork(animal);
        SetTileDropPossible(CurActor is ActorAnimal);
    }

    // Waits a frame, since the bird learns in this frame that it was let go, and then looks in the plan for work.
    protected override IEnumerator<Wait> DropResolver()
    {
        yield return Wait.Frame;
        if (PotentialActions is not [var first, ..]) yield break;
        foreach (var action in PotentialActions) Try(action.PreLaunch);
        yield return Wait.For(first.Launch(Core, this));
        PotentialActions.Remove(first);
        new DropProcessEndEvent().Invoke();
    }

    void PlanWork(ActorAnimal animal)
    {
        if (ActorsLayer.GetEnemyByDistance(animal.TransformPosition, animal.DataAnimal!.AttackRange) is { } enemy)
        {
            Plan(DropActionFactory.Create<DropActionAttack>()).Configurate(animal, enemy);
            return;
        }
        if (GroundLayer.GetTileData(animal.TilePosition) is not { } tile) return;
        if (GameLevelManager.IsCampOrInGameActivity() && CollectingActionCheck.IsBuildingPossible(animal, tile)) Plan(DropActionFactory.Create<DropActionBuild>()).Configurate(animal, tile);
        else if (CollectingActionCheck.IsAttackPossible(animal, tile)) Plan(DropActionFactory.Create<DropActionStaticAttack>()).Configurate(animal, tile);
        else if (ActorsLayer.GetStaticActorAt(tile.position) is { } thing && CollectingActionCheck.IsCollectingPossible(animal, thing)) Plan(DropActionFactory.Create<DropActionHarvest>()).Configurate(animal, thing, tile);
    }
}
