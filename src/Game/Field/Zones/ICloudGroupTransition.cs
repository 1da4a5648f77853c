namespace Qel.Vo;

/// <summary>A change of a closed zone as a whole.</summary>
public interface ICloudGroupTransition
{
    void TransitToState(CloudTilesGroup group);
}
