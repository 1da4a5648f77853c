namespace Qel.Vo;

/// <summary>Changes the state of a whole closed zone.</summary>
public interface ICloudGroupTransition
{
    void TransitToState(CloudTilesGroup group);
}
