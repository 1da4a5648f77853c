namespace Engine;

/// <summary>Source code of the shaders.</summary>
static class Shaders
{
    internal const string PlainVertex = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 texel;
        uniform vec2 perPixel;
        uniform sampler2D picture;
        out vec2 at;

        void main()
        {
            at = texel / vec2(textureSize(picture, 0));
            gl_Position = vec4(place * perPixel - sign(perPixel), 0.0, 1.0);
        }
        """;

    internal const string PlainFragment = """
        #version 330
        in vec2 at;
        uniform sampler2D picture;
        out vec4 pixel;

        void main()
        {
            pixel = texture(picture, at);
        }
        """;

    internal const string ColouredVertex = """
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
            gl_Position = vec4(place * perPixel - sign(perPixel), 0.0, 1.0);
        }
        """;

    internal const string ColouredFragment = """
        #version 330
        in vec2 at;
        in vec4 tint;
        uniform sampler2D picture;
        out vec4 pixel;

        void main()
        {
            // The limit changes nothing, but keeps Mesa from its fastest way, which gets tints wrong.
            pixel = min(texture(picture, at) * tint, 1.0);
        }
        """;

    internal const string EffectVertex = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 texel;
        layout(location = 2) in vec4 colour;
        layout(location = 3) in vec2 inside;
        layout(location = 4) in vec2 maskTexel;
        layout(location = 5) in vec4 light;
        layout(location = 6) in vec4 flatColour;
        layout(location = 7) in vec4 shares;
        layout(location = 8) in vec2 moving;
        uniform vec2 perPixel;
        uniform sampler2D picture;
        uniform sampler2D mask;
        out vec2 at;
        out vec2 maskAt;
        out vec4 tint;
        out vec3 lit;
        out vec3 flatTo;
        out vec4 share;
        out float revealed;
        out float band;

        void main()
        {
            at = texel / vec2(textureSize(picture, 0));
            maskAt = maskTexel / vec2(textureSize(mask, 0));
            tint = colour;
            lit = light.rgb;
            flatTo = flatColour.rgb;
            share = shares;
            revealed = moving.x;
            // The band moves across the picture, slanted.
            band = (inside.x + inside.y * 0.35) / 1.35 - 0.5 - moving.y * 0.75;
            gl_Position = vec4(place * perPixel - sign(perPixel), 0.0, 1.0);
        }
        """;

    // share: grey, gold, flat, glow. When revealed is below -5, the mask limits only the tint.
    internal const string EffectFragment = """
        #version 330
        in vec2 at;
        in vec2 maskAt;
        in vec4 tint;
        in vec3 lit;
        in vec3 flatTo;
        in vec4 share;
        in float revealed;
        in float band;
        uniform sampler2D picture;
        uniform sampler2D mask;
        out vec4 pixel;

        void main()
        {
            vec4 drawn = texture(picture, at);
            float cover = texture(mask, maskAt).g;
            vec3 colour = drawn.rgb / max(drawn.a, 0.004);
            float grey = dot(colour, vec3(0.299, 0.587, 0.114));
            vec3 gold = min(vec3(0.3 + 1.6 * grey, 0.11 + 0.95 * grey, 0.06 + 0.68 * grey * grey * grey), 1.0);
            colour = mix(colour, vec3(grey), share.x);
            colour = mix(colour, gold, share.y);
            colour = mix(colour, flatTo, share.z);
            colour *= revealed < -5.0 ? mix(vec3(1.0), lit, cover) : lit;
            // Scaled by the alpha of the picture, so that soft shadows hardly shine.
            colour += (share.w + 0.75 * smoothstep(0.14, 0.05, abs(band))) * drawn.a;
            float shown = revealed < -5.0 ? 1.0 : clamp((revealed * 1.1 - cover) * 10.0, 0.0, 1.0);
            pixel = vec4(min(colour, 1.0) * drawn.a, drawn.a) * tint * shown;
        }
        """;
}
