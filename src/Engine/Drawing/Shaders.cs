namespace Engine;

/// <summary>The programs of the graphics card.</summary>
static class Shaders
{
    internal const string Corners = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 texel;
        layout(location = 2) in vec4 colour;
        uniform vec2 perPixel;
        uniform sampler2D picture;
        out vec2 at;
        out vec4 tint;

        void main()
        {
            at = texel / vec2(textureSize(picture, 0));
            tint = colour;
            gl_Position = vec4(place * perPixel - 1.0, 0.0, 1.0);
        }
        """;

    internal const string Plain = """
        #version 330
        in vec2 at;
        in vec4 tint;
        uniform sampler2D picture;
        out vec4 pixel;

        void main()
        {
            pixel = texture(picture, at) * tint;
        }
        """;
}
