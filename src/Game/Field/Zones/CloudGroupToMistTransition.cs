using Game.Client.Gameplay.GameplayContext.Camp;

namespace Qel.Vo;

/// <summary>Turns the clouds of a closed zone to mist, so that the player can see the land below.</summary>
public sealed class CloudGroupToMistTransition : ICloudGroupTransition
{
    public void TransitToState(CloudTilesGroup group)
    {
        // Loads the land that the mist will show, unless it is there already.
        new CloudStateTransitionEvent(CloudStateTransitionEvent.State.Mist, group.GroupId).Invoke();
        for (var i = 0; i < group.CloudsObjects.Count; i++)
        {
            group.CloudsObjects[i].CloudsToMistAnimation.StartAnimation(null, !group.CampCloudsModule.IsConfigurated);
            new TileMistedEvent(group.CloudsTiles[i]).Invoke();
        }
    }
}
