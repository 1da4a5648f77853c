namespace Qel.Vo;

/// <summary>Crawls to a random place and rests there.</summary>
public sealed class BugIdleNode(ActorBugEnemy bugEnemy, float moveDuration, ICellConverter cellConverter) : BugAiNode(bugEnemy, moveDuration, cellConverter)
{
    const float RestSeconds = 3;

    public override void OnStart()
    {
        base.OnStart();
        BugEnemy.Run(Wander(CellConverter.CellToWorld(BugEnemy.GroundLayer.GetRandomUnclouded().position)));
    }

    IEnumerator<Wait> Wander(Vector3 place)
    {
        yield return BugEnemy.CrawlTo(place, MoveSpeed);
        BugEnemy.Play("idle");
        yield return Wait.Seconds(RestSeconds);
        CurStatus = NodeStates.SUCCESS;
    }
}
