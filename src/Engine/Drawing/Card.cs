using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>All that is asked of the graphics card.</summary>
static unsafe class Card
{
    static readonly Dictionary<uint, bool> _smooth = [];
    static CardProgram? _plain, _coloured, _effects;
    static CardBuffers<Corner>? _corners;
    static CardBuffers<EffectCorner>? _effectCorners;
    static nint? _flush;

    /// <summary>A texture of one white pixel.</summary>
    internal static uint White => Screen.HasWindow ? Rlgl.GetTextureIdDefault() : 0;

    /// <summary>Draws runs of quads in their order; the size is that of the window or texture that is drawn to.</summary>
    internal static void Draw(ReadOnlySpan<Corner> corners, ReadOnlySpan<EffectCorner> effects, ReadOnlySpan<Run> runs, Vector2 size)
    {
        if (runs.IsEmpty) return;
        Atlas.Complete();
        if (_plain == null)
        {
            Prepare();
            TryAll(size);
        }
        _corners!.Send(corners);
        _effectCorners!.Send(effects);
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _plain!.Fit(size);
        _coloured!.Fit(size);
        _effects!.Fit(size);
        CardProgram? program = null;
        foreach (ref readonly var run in runs)
        {
            var next = run.Manner.Program switch { Program.Effects => _effects, Program.Plain => _plain, _ => _coloured };
            if (next != program) next.Use();
            program = next;
            Take(run.Manner);
            if (run.Manner.Program == Program.Effects) _effectCorners.Draw(run.First, run.Count); else _corners.Draw(run.First, run.Count);
            if (run.Manner.Covers) Rlgl.EnableColorBlend();
        }
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    /// <summary>Uses each program in each manner, for nothing to be seen: a driver takes up to 40 ms for each first time, which now passes behind the loading picture.</summary>
    internal static void TryAll(Vector2 size)
    {
        Span<Run> runs = stackalloc Run[8];
        for (var i = 0; i < runs.Length; i++)
            runs[i] = new(new((Program)(i / 2 % 3), White, Smooth: i % 2 == 1, White, null, Covers: i >= 6), 0, 1);
        runs[7].Manner = runs[7].Manner with { Program = Program.Coloured, Smooth = false };
        Draw(new Corner[4], new EffectCorner[4], runs, size);
    }

    /// <summary>Lets it begin with all that it was told.</summary>
    internal static void Start()
    {
        var flush = (delegate* unmanaged<void>)(_flush ??= Driver.OpenGl("glFlush"));
        if (flush != null) flush();
    }

    /// <summary>The next texture may get its number, and is not yet read as this one was.</summary>
    internal static void Unload(uint texture)
    {
        _smooth.Remove(texture);
        Rlgl.UnloadTexture(texture);
    }

    /// <summary>Everything here went with the window that was closed.</summary>
    internal static void Forget()
    {
        _smooth.Clear();
        (_plain, _coloured, _effects, _corners, _effectCorners) = (null, null, null, null, null);
    }

    static void Take(in Manner manner)
    {
        if (manner.Clip is { } clip)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor((int)clip.Min.X, (int)clip.Min.Y, (int)clip.Size.X, (int)clip.Size.Y);
        }
        else Rlgl.DisableScissorTest();

        if (manner.Covers) Rlgl.DisableColorBlend();
        if (manner.Program == Program.Effects)
        {
            Rlgl.ActiveTextureSlot(1);
            Rlgl.EnableTexture(manner.Mask);
            Rlgl.ActiveTextureSlot(0);
        }
        Rlgl.EnableTexture(manner.Texture);
        if (_smooth.TryGetValue(manner.Texture, out var known) && known == manner.Smooth) return;
        _smooth[manner.Texture] = manner.Smooth;
        var filter = manner.Smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        Rlgl.TextureParameters(manner.Texture, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(manner.Texture, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.EnableTexture(manner.Texture);
    }

    static void Prepare()
    {
        _plain = new(Shaders.PlainCorners, Shaders.Plain);
        _coloured = new(Shaders.ColouredCorners, Shaders.Coloured);
        _effects = new(Shaders.EffectCorners, Shaders.Effects);
        _corners = new([new(2, 0), new(2, 8), new(4, 16, IsBytes: true)]);
        _effectCorners = new([new(2, 0), new(2, 8), new(4, 16, IsBytes: true), new(2, 20), new(2, 28),
            new(4, 36, IsBytes: true), new(4, 40, IsBytes: true), new(4, 44, IsBytes: true), new(2, 48)]);
    }
}
