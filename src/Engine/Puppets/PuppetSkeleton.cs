using System.Collections.Concurrent;

namespace Engine;

/// <summary>The joints and pieces of a picture, ready to be animated. Index 0 of a pose moves everything but the shadow, the others one joint each.</summary>
sealed class PuppetSkeleton
{
    static readonly ConcurrentDictionary<Sprite, PuppetSkeleton> _all = [];

    readonly ConcurrentDictionary<PuppetClip, PuppetFilm> _films = [];
    readonly Matrix3x2[] _back;
    readonly bool[] _isShadow;
    readonly int _eyes, _lids;

    PuppetSkeleton(Sprite sprite)
    {
        (Joints, Slices) = PictureDrawer.Anatomy(sprite) is { } anatomy ? (anatomy.Joints, anatomy.Slices) : ([], []);
        _back = [.. Joints.Select(j => Matrix3x2.Invert(j.Rest, out var back) ? back : default)];
        _isShadow = new bool[Joints.Length];
        for (var i = 0; i < Joints.Length; i++) _isShadow[i] = Joints[i].Name == "shadow" || Joints[i].Parent >= 0 && _isShadow[Joints[i].Parent];
        (_eyes, _lids) = (Find("eyes"), Find("lids"));
    }

    internal SvgJoint[] Joints { get; }

    internal SvgSlice[] Slices { get; }

    internal static PuppetSkeleton Of(Sprite sprite) => _all.GetOrAdd(sprite, static sprite => new(sprite));

    internal static void Forget() => _all.Clear();

    /// <summary>The clip, prepared for these joints.</summary>
    internal PuppetFilm Film(PuppetClip clip) => _films.GetOrAdd(clip, static (clip, skeleton) => new(clip, skeleton), this);

    /// <summary>Index of a part in a pose; 0 is "all", -1 means missing.</summary>
    internal int Place(string part) => part == "all" ? 0 : Find(part) is >= 0 and var joint ? joint + 1 : -1;

    /// <summary>Calculates the transformation of each joint, y down. Hidden joints get the default value.</summary>
    internal void Move(ReadOnlySpan<JointPose> pose, IReadOnlyDictionary<string, Vector2>? places, Span<Matrix3x2> moved)
    {
        Span<Matrix3x2> stand = stackalloc Matrix3x2[Joints.Length];
        var all = pose[0].MovementAbout(new(0, -70));
        var areLidsShut = _lids >= 0 && (pose[_lids + 1].IsShown ?? !Joints[_lids].IsHidden);
        moved[0] = all;
        for (var i = 0; i < Joints.Length; i++)
        {
            ref readonly var joint = ref Joints[i];
            var own = joint.Own;
            if (places != null && places.TryGetValue(joint.Name, out var place)) own.Translation = place;
            stand[i] = pose[i + 1].Movement * own * (joint.Parent < 0 ? Matrix3x2.Identity : stand[joint.Parent]);
            var isShown = (pose[i + 1].IsShown ?? !joint.IsHidden) && !(i == _eyes && areLidsShut) && (joint.Parent < 0 || moved[joint.Parent + 1] != default);
            moved[i + 1] = !isShown ? default : _isShadow[i] ? _back[i] * stand[i] : _back[i] * stand[i] * all;
        }
    }

    int Find(string name)
    {
        for (var i = 0; i < Joints.Length; i++) if (Joints[i].Name == name) return i;
        return -1;
    }
}
