using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>All that is asked of the graphics card: programs, buffers and calls that draw.</summary>
static unsafe class Card
{
    const int QuadsInBuffer = ushort.MaxValue / 4;

    static readonly List<(uint Array, uint Buffer)> _buffers = [];
    static readonly Dictionary<uint, bool> _smooth = [];
    static uint _program, _indices;
    static int _perPixel;
    static delegate* unmanaged<void> _flush;
    static bool _hasNoFlush;

    /// <summary>Draws runs of quads in their order; the size is that of the window or texture that is drawn to.</summary>
    internal static void Draw(ReadOnlySpan<Corner> corners, ReadOnlySpan<Run> runs, Vector2 size)
    {
        if (runs.IsEmpty) return;
        if (_program == 0) Prepare();
        Send(corners);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableShader(_program);
        var perPixel = new Vector2(2) / size;
        Rlgl.SetUniform(_perPixel, &perPixel, (int)ShaderUniformDataType.Vec2, 1);
        Rlgl.ActiveTextureSlot(0);
        foreach (ref readonly var run in runs) Draw(run, size);
        Rlgl.DisableScissorTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
    }

    /// <summary>What was drawn is forgotten with its window.</summary>
    internal static void Forget()
    {
        _buffers.Clear();
        _smooth.Clear();
        _program = 0;
    }

    /// <summary>Lets it begin with all that it was told.</summary>
    internal static void Start()
    {
        if (_flush == null && !_hasNoFlush) _hasNoFlush = !FindFlush();
        if (_flush != null) _flush();
    }

    // The library has no word for it.
    static bool FindFlush()
    {
        foreach (var name in (ReadOnlySpan<string>)["libGL.so.1", "opengl32.dll", "/System/Library/Frameworks/OpenGL.framework/OpenGL"])
        {
            if (!NativeLibrary.TryLoad(name, out var library) || !NativeLibrary.TryGetExport(library, "glFlush", out var call)) continue;
            _flush = (delegate* unmanaged<void>)call;
            return true;
        }
        return false;
    }

    static void Draw(in Run run, Vector2 size)
    {
        if (run.Clip is { } clip)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor((int)clip.Min.X, (int)clip.Min.Y, (int)clip.Size.X, (int)clip.Size.Y);
        }
        else Rlgl.DisableScissorTest();

        Rlgl.EnableTexture(run.Texture);
        Filter(run.Texture, run.Smooth);
        for (var (first, left) = (run.First, run.Count); left > 0;)
        {
            var (buffer, start) = Math.DivRem(first, QuadsInBuffer);
            var count = Math.Min(left, QuadsInBuffer - start);
            Rlgl.EnableVertexArray(_buffers[buffer].Array);
            Rlgl.DrawVertexArrayElements(start * 6, count * 6, null);
            (first, left) = (first + count, left - count);
        }
    }

    static void Filter(uint texture, bool smooth)
    {
        if (_smooth.TryGetValue(texture, out var known) && known == smooth) return;
        _smooth[texture] = smooth;
        var filter = smooth ? Rlgl.TEXTURE_FILTER_LINEAR : Rlgl.TEXTURE_FILTER_NEAREST;
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MAG_FILTER, filter);
        Rlgl.TextureParameters(texture, Rlgl.TEXTURE_MIN_FILTER, filter);
        Rlgl.EnableTexture(texture);
    }

    static void Send(ReadOnlySpan<Corner> corners)
    {
        for (var buffer = 0; !corners.IsEmpty; buffer++)
        {
            if (buffer == _buffers.Count) _buffers.Add(NewBuffer());
            var part = corners[..Math.Min(corners.Length, QuadsInBuffer * 4)];
            fixed (Corner* data = part) Rlgl.UpdateVertexBuffer(_buffers[buffer].Buffer, data, part.Length * sizeof(Corner), 0);
            corners = corners[part.Length..];
        }
    }

    static (uint, uint) NewBuffer()
    {
        var array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        var buffer = Rlgl.LoadVertexBuffer(null, QuadsInBuffer * 4 * sizeof(Corner), true);
        Attribute(0, 2, Rlgl.FLOAT, 0);
        Attribute(1, 2, Rlgl.FLOAT, 8);
        Attribute(2, 4, Rlgl.UNSIGNED_BYTE, 16);
        Rlgl.EnableVertexBufferElement(_indices);
        Rlgl.DisableVertexArray();
        return (array, buffer);

        static void Attribute(uint index, int size, int type, int offset)
        {
            Rlgl.SetVertexAttribute(index, size, type, type == Rlgl.UNSIGNED_BYTE, sizeof(Corner), offset);
            Rlgl.EnableVertexAttribute(index);
        }
    }

    static void Prepare()
    {
        _program = Load(Shaders.Corners, Shaders.Plain);
        _perPixel = Uniform(_program, "perPixel");
        var indices = new ushort[QuadsInBuffer * 6];
        for (var i = 0; i < indices.Length; i++) indices[i] = (ushort)(i / 6 * 4 + (i % 6) switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        fixed (ushort* data = indices) _indices = Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
    }

    static uint Load(string corners, string pixels)
    {
        var (first, second) = (Marshal.StringToCoTaskMemUTF8(corners), Marshal.StringToCoTaskMemUTF8(pixels));
        var program = Rlgl.LoadShaderCode((sbyte*)first, (sbyte*)second);
        Marshal.FreeCoTaskMem(first);
        Marshal.FreeCoTaskMem(second);
        return program;
    }

    static int Uniform(uint program, string name)
    {
        var text = Marshal.StringToCoTaskMemUTF8(name);
        var place = Rlgl.GetLocationUniform(program, (sbyte*)text);
        Marshal.FreeCoTaskMem(text);
        return place;
    }
}
