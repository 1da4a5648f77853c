namespace Qel.Vo;

/// <summary>Finds the closed zones that are covered by mist instead of clouds.</summary>
public interface ICloudTransparencyCandidates
{
    List<int> GetCandidates();
}
