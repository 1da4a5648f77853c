using Raylib_cs;

namespace Engine;

/// <summary>A texture to draw on. It has no depth buffer.</summary>
sealed unsafe class RenderTarget
{
    const int Colour = 0x4000, Nearest = 0x2600;
    const uint Read = 0x8CA8, Write = 0x8CA9;

    static nint? _copy;
    readonly uint _framebuffer;

    internal RenderTarget(Vector2 size)
    {
        Size = size;
        Texture = GraphicsDevice.NewTexture((int)size.X, (int)size.Y);
        _framebuffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(_framebuffer, Texture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
    }

    /// <summary>Whether the driver can copy a target to the window.</summary>
    internal static bool CanShow => (_copy ??= Driver.OpenGl("glBlitFramebuffer")) != 0;

    internal uint Texture { get; }
    internal Vector2 Size { get; }

    /// <summary>Draws here until End.</summary>
    internal void Begin()
    {
        Rlgl.EnableFramebuffer(_framebuffer);
        Rlgl.Viewport(0, 0, (int)Size.X, (int)Size.Y);
    }

    /// <summary>Draws in the window again.</summary>
    internal static void End()
    {
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, (int)Screen.Size.X, (int)Screen.Size.Y);
    }

    /// <summary>Copies a picture that was drawn upside down to the window.</summary>
    internal void Show()
    {
        var (width, height) = ((int)Size.X, (int)Size.Y);
        Rlgl.BindFramebuffer(Read, _framebuffer);
        Rlgl.BindFramebuffer(Write, 0);
        ((delegate* unmanaged<int, int, int, int, int, int, int, int, int, int, void>)_copy!)(0, height, width, 0, 0, 0, width, height, Colour, Nearest);
        End();
    }

    internal void Unload()
    {
        Rlgl.UnloadFramebuffer(_framebuffer);
        GraphicsDevice.Unload(Texture);
    }
}
