using Game.Client.Gameplay.GameplayContext.Camp;

namespace Qel.Vo;

/// <summary>Lets the player look into a zone that is still closed.</summary>
public sealed class CloudGroupToMistTransition : ICloudGroupTransition
{
    public void TransitToState(CloudTilesGroup group)
    {
        // Its land is loaded inside this call, and the mist needs it.
        new CloudStateTransitionEvent(CloudStateTransitionEvent.State.Mist, group.GroupId).Invoke();
        for (var i = 0; i < group.CloudsObjects.Count; i++)
        {
            group.CloudsObjects[i].CloudsToMistAnimation.StartAnimation(null, !group.CampCloudsModule.IsConfigurated);
            new TileMistedEvent(group.CloudsTiles[i]).Invoke();
        }
    }
}
