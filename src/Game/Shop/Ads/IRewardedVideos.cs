namespace Qel.Vo;

/// <summary>Shows short films. Whoever sees one to its end has earned a reward.</summary>
public interface IRewardedVideos
{
    /// <summary>Without one there are no films.</summary>
    static IRewardedVideos? Service { get; set; }

    /// <summary>A film can begin at once.</summary>
    bool IsReady { get; }

    /// <summary>True when it was seen to its end.</summary>
    Task<bool> Show(string placement);
}
