using System.Runtime.InteropServices;

namespace Engine;

/// <summary>One corner on its way to the graphics card: pixels of the screen, pixels of the texture, premultiplied colour.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly record struct Corner(Vector2 Place, Vector2 Texel, uint Colour);
