using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

sealed unsafe class ShaderProgram
{
    readonly uint _id;
    readonly int _perPixel;

    internal ShaderProgram(string corners, string pixels)
    {
        var (first, second) = (Marshal.StringToCoTaskMemUTF8(corners), Marshal.StringToCoTaskMemUTF8(pixels));
        _id = Rlgl.LoadShaderCode((sbyte*)first, (sbyte*)second);
        Marshal.FreeCoTaskMem(first);
        Marshal.FreeCoTaskMem(second);
        _perPixel = Place("perPixel");
        if (Place("mask") is var mask and >= 0)
        {
            var slot = 1;
            Use();
            Rlgl.SetUniform(mask, &slot, (int)ShaderUniformDataType.Int, 1);
        }
    }

    internal void Use() => Rlgl.EnableShader(_id);

    /// <summary>Sets the size of the target, a window or texture.</summary>
    internal void Fit(Vector2 size)
    {
        Use();
        var perPixel = new Vector2(2) / size;
        Rlgl.SetUniform(_perPixel, &perPixel, (int)ShaderUniformDataType.Vec2, 1);
    }

    int Place(string uniform)
    {
        var text = Marshal.StringToCoTaskMemUTF8(uniform);
        var place = Rlgl.GetLocationUniform(_id, (sbyte*)text);
        Marshal.FreeCoTaskMem(text);
        return place;
    }
}
