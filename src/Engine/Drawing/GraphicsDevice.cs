using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>All calls to the graphics card.</summary>
static unsafe class GraphicsDevice
{
    static readonly Dictionary<uint, bool> _smooth = [];
    static ShaderProgram? _plain, _coloured, _effects;
    static VertexBuffers<Vertex>? _vertices;
    static VertexBuffers<EffectVertex>? _effectVertices;
    static nint? _flush, _define;

    /// <summary>A texture of one white pixel.</summary>
    internal static uint White => Screen.HasWindow ? Rlgl.GetTextureIdDefault() : 0;

    /// <summary>Draws the calls in order. The size is that of the target, a window or texture; that of a canvas for the window has a negative height, which draws upside down.</summary>
    internal static void Draw(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<EffectVertex> effects, ReadOnlySpan<DrawCall> calls, Vector2 size)
    {
        if (calls.IsEmpty) return;
        Atlas.Complete();
        if (_plain == null)
        {
            Prepare();
            WarmUp(size);
        }
        _vertices!.Send(vertices);
        _effectVertices!.Send(effects);
        Rlgl.DisableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        _plain!.Fit(size);
        _coloured!.Fit(size);
        _effects!.Fit(size);
        ShaderProgram? program = null;
        var (isCanvas, hasCover) = (size.Y < 0, false);
        foreach (ref readonly var call in calls)
        {
            var next = call.State.Shader switch { ShaderKind.Effects => _effects, ShaderKind.Plain => _plain, _ => _coloured };
            // A processor copies the ground quickly only while nothing slanted lies above it in the same batch.
            if (hasCover && isCanvas && !call.State.Covers)
            {
                Flush();
                hasCover = false;
            }
            if (next != program) next.Use();
            program = next;
            Apply(call.State, size);
            if (call.State.Shader == ShaderKind.Effects) _effectVertices.Draw(call.First, call.Count); else _vertices.Draw(call.First, call.Count);
            if (!call.State.Covers) continue;
            Rlgl.EnableColorBlend();
            hasCover = true;
        }
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    /// <summary>Draws invisibly with each shader and state, behind the loading picture: the driver takes up to 40 ms for the first use of each.</summary>
    internal static void WarmUp(Vector2 size)
    {
        Span<DrawCall> calls = stackalloc DrawCall[8];
        for (var i = 0; i < calls.Length; i++)
            calls[i] = new(new((ShaderKind)(i / 2 % 3), White, Smooth: i % 2 == 1, White, DrawState.Everywhere, Covers: i >= 6), 0, 1);
        calls[7].State = calls[7].State with { Shader = ShaderKind.Coloured, Smooth = false };
        Draw(new Vertex[4], new EffectVertex[4], calls, size);
    }

    /// <summary>Makes the card begin now with the commands that it has received.</summary>
    internal static void Flush()
    {
        var flush = (delegate* unmanaged<void>)(_flush ??= Driver.OpenGl("glFlush"));
        if (flush != null) flush();
    }

    /// <summary>Creates an empty texture. Without a graphics card, blue comes first in memory, as in the window: only then does the driver copy rows of pixels, which is ten times as fast as sampling each.</summary>
    internal static uint NewTexture(int width, int height)
    {
        const int flat = 0x0DE1, rgba = 0x1908, bgra = 0x80E1, bytes = 0x1401;
        var define = (delegate* unmanaged<int, int, int, int, int, int, int, int, void*, void>)(_define ??= Driver.IsSoftware() ? Driver.OpenGl("glTexImage2D") : 0);
        if (define == null) return Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1);
        var texture = Rlgl.LoadTexture(null, 1, 1, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.EnableTexture(texture);
        define(flat, 0, rgba, width, height, 0, bgra, bytes, null);
        Rlgl.DisableTexture();
        return texture;
    }

    /// <summary>Also forgets the filter of a texture, since the next one may get the same number.</summary>
    internal static void Unload(uint texture)
    {
        _smooth.Remove(texture);
        Rlgl.UnloadTexture(texture);
    }

    /// <summary>Forgets everything that the closed window has destroyed.</summary>
    internal static void Forget()
    {
        _smooth.Clear();
        (_plain, _coloured, _effects, _vertices, _effectVertices) = (null, null, null, null, null);
    }

    static void Apply(in DrawState state, Vector2 size)
    {
        if (state.Clip is var clip && clip != DrawState.Everywhere)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor((int)clip.Min.X, size.Y < 0 ? -(int)size.Y - (int)clip.Min.Y - (int)clip.Size.Y : (int)clip.Min.Y, (int)clip.Size.X, (int)clip.Size.Y);
        }
        else Rlgl.DisableScissorTest();

        if (state.Covers) Rlgl.DisableColorBlend();
        if (state.Shader == ShaderKind.Effects)
        {
            Rlgl.ActiveTextureSlot(1);
            Rlgl.EnableTexture(state.Mask);
            Rlgl.ActiveTextureSlot(0);
        }
        Rlgl.EnableTexture(state.Texture);
        if (_smooth.TryGetValue(state.Texture, out var known) && known == state.Smooth) return;
        _smooth[state.Texture] = state.Smooth;
        var filter = state.Smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        Rlgl.TextureParameters(state.Texture, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(state.Texture, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.EnableTexture(state.Texture);
    }

    static void Prepare()
    {
        _plain = new(Shaders.PlainVertex, Shaders.PlainFragment);
        _coloured = new(Shaders.ColouredVertex, Shaders.ColouredFragment);
        _effects = new(Shaders.EffectVertex, Shaders.EffectFragment);
        _vertices = new([new(2, 0), new(2, 8), new(4, 16, IsBytes: true)]);
        _effectVertices = new([new(2, 0), new(2, 8), new(4, 16, IsBytes: true), new(2, 20), new(2, 28),
            new(4, 36, IsBytes: true), new(4, 40, IsBytes: true), new(4, 44, IsBytes: true), new(2, 48)]);
    }
}
