using System.Numerics;

namespace Engine.Tests.Puppets;

public class PuppetTests
{
    static readonly PuppetPart Head = new("head"), All = new("all");

    readonly List<string> _heard = [];
    readonly Puppet _bird = new()
    {
        Sprite = new("duck-3"),
        Clip = () => new(1, [Head.Turn(0, (10, .5))]),
        Clips = new Dictionary<string, Func<PuppetClip>>
        {
            ["peck"] = () => new(.5, [Head.Turn(0, (40, .2), (0, .5))]),
            ["walk"] = () => new(.25, [Head.MoveX(5, (-5, .1))]),
            ["out"] = () => new(.5, [All.Scale(1, (0, .5))]),
        },
    };

    HeadlessHost Open()
    {
        _bird.Completed += _heard.Add;
        return new(() => _bird.Object);
    }

    async void Listen(Ongoing clip, string name)
    {
        await clip.End;
        _heard.Add(name + " over");
    }

    [Fact]
    public void Clips_follow_one_another_and_tell_their_ends()
    {
        using var host = Open();
        Listen(_bird.Play("peck"), "peck");
        Listen(_bird.Queue("out"), "out");
        _bird.Queue("walk", loop: true);

        host.Run(.4f);
        Assert.Equal("peck", _bird.Playing());
        host.Run(.2f);
        Assert.Equal("out", _bird.Playing());
        host.Run(.8f);
        Assert.Equal("walk", _bird.Playing());
        Assert.Equal(["peck over", "peck", "out over", "out", "walk"], _heard);
    }

    [Fact]
    public void A_queued_clip_waits_for_the_end_of_a_round_or_for_its_delay()
    {
        using var host = Open();
        _bird.Play("walk", loop: true);
        host.Run(.3f);
        _bird.Queue("peck");
        host.Run(.1f);
        Assert.Equal("walk", _bird.Playing());
        host.Run(.15f);
        Assert.Equal("peck", _bird.Playing());

        _bird.Play("peck");
        _bird.Queue("walk", loop: true, delay: .2f);
        host.Run(.15f);
        Assert.Equal("peck", _bird.Playing());
        host.Run(.1f);
        Assert.Equal("walk", _bird.Playing());
    }

    [Theory]
    [InlineData("replaced")]
    [InlineData("cleared")]
    [InlineData("destroyed")]
    [InlineData("asleep")]
    [InlineData("unknown")]
    public void Code_that_waits_for_a_clip_continues_however_it_ended(string how)
    {
        using var host = Open();
        var clip = _bird.Play(how == "unknown" ? "sing" : "peck", loop: how is "replaced" or "cleared" or "destroyed");
        host.Run(.1f);
        if (how == "replaced") _bird.Play("walk");
        if (how == "cleared") _bird.Clear();
        if (how == "destroyed") _bird.Object.Destroy();
        if (how == "asleep") _bird.Object.Active = false;
        host.Run(.6f);
        Assert.True(clip.IsOver);
    }

    [Fact]
    public void The_second_track_lets_go_when_its_clip_ends_at_rest()
    {
        using var host = Open();
        _bird.Play("walk", loop: true);
        _bird.Play("peck", track: 1);
        host.Run(.7f);
        Assert.Equal(("walk", null), (_bird.Playing(), _bird.Playing(1)));

        _bird.Play("out", track: 1);
        host.Run(.7f);
        Assert.Equal("out", _bird.Playing(1));
    }

    [Fact]
    public void A_callback_may_play_the_next_clip_and_time_may_stand_still()
    {
        using var host = Open();
        _bird.Completed += name => { if (name == "peck") _bird.Play("walk", loop: true); };
        _bird.Play("peck");
        Clock.Stopped = true;
        host.Run(1);
        Assert.Equal("peck", _bird.Playing());
        Clock.Stopped = false;
        _bird.Speed = 2;
        host.Run(.3f);
        Assert.Equal("walk", _bird.Playing());
        Assert.Empty(host.Errors);
    }

    [Fact]
    public void Parts_turn_about_their_joints_and_take_along_what_hangs_on_them()
    {
        var skeleton = PuppetSkeleton.Of(new("duck-3"));
        var pose = new JointPose[skeleton.Joints.Length + 1];
        Array.Fill(pose, JointPose.Rest);
        skeleton.Film(new(1, [Head.Turn(90), Head.MoveX(0, (10, .5))])).Pose(.5f, false, pose);
        var moved = new Matrix3x2[pose.Length];
        skeleton.Move(pose, null, moved);

        var (head, beak) = (skeleton.Place("head"), skeleton.Place("beak"));
        var (neck, tip) = (skeleton.Joints[head - 1].Rest.Translation, skeleton.Joints[beak - 1].Rest.Translation);
        var scale = skeleton.Joints[head - 1].Rest.M11;
        Near(neck + new Vector2(10 * scale, 0), Vector2.Transform(neck, moved[head]));
        Near(neck + new Vector2(10 * scale, 0) + new Vector2(-(tip - neck).Y, (tip - neck).X), Vector2.Transform(tip, moved[beak]));
        Near(new(3, 4), Vector2.Transform(new(3, 4), moved[skeleton.Place("body")]));

        static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < .01f, $"{expected} {actual}");
    }

    [Fact]
    public void Shut_lids_hide_the_eyes()
    {
        var skeleton = PuppetSkeleton.Of(new("duck-3"));
        var (eyes, lids) = (skeleton.Place("eyes"), skeleton.Place("lids"));
        foreach (var shut in (bool[])[false, true])
        {
            var pose = new JointPose[skeleton.Joints.Length + 1];
            Array.Fill(pose, JointPose.Rest);
            skeleton.Film(new(1, [new PuppetPart("lids").Shown(0, (1, .5))])).Pose(shut ? .6f : .4f, false, pose);
            var moved = new Matrix3x2[pose.Length];
            skeleton.Move(pose, null, moved);
            Assert.Equal((shut, !shut), (moved[eyes] == default, moved[lids] == default));
        }
    }

    [Fact]
    public void Rules_of_the_palette_hide_and_swap_parts()
    {
        var skeleton = PuppetSkeleton.Of(new Sprite("duck-3").In("#wing{display:none} #wing-far{display:inline}"));
        var pose = new JointPose[skeleton.Joints.Length + 1];
        Array.Fill(pose, JointPose.Rest);
        var moved = new Matrix3x2[pose.Length];
        skeleton.Move(pose, null, moved);
        Assert.Equal((true, false), (moved[skeleton.Place("wing")] == default, moved[skeleton.Place("wing-far")] == default));
    }
}
