namespace Qel.Vo;

/// <summary>Says into which closed zones the player may look.</summary>
public interface ICloudTransparencyCandidates
{
    List<int> GetCandidates();
}
