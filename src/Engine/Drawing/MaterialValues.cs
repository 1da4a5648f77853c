namespace Engine;

/// <summary>The values of a component: those of its material, overridden by its own.</summary>
readonly ref struct MaterialValues(Drawn look)
{
    readonly Material? _own = look.OwnIfAny;
    readonly Material _shared = look.Material;

    internal Drawn Look { get; } = look;

    /// <summary>Alpha of the component, multiplied with that of its material.</summary>
    internal float Alpha { get; } = look.Alpha * (look.OwnIfAny?.Alpha ?? look.Material.Alpha ?? 1);

    internal bool HasEffect { get; } = look.Material.HasEffect || look.OwnIfAny is { HasEffect: true };

    internal Sprite? Mask => _own?.Mask ?? _shared.Mask;

    /// <summary>The colour that the picture is multiplied with; null for none.</summary>
    internal Colour? Light => (_own?.Tint ?? _shared.Tint) is { } tint ? Colour.White.Towards(tint, _own?.TintShare ?? _shared.TintShare ?? 1) : null;

    /// <summary>Whether a mask limits the tint to a part of the picture.</summary>
    internal bool HoldsLightBack => Mask != null && Reveal == null;

    float? Reveal => _own?.Reveal ?? _shared.Reveal;

    /// <summary>The values for the shader, with or without the tint.</summary>
    internal EffectValues Values(bool lit) => new(
        lit ? (Light ?? Colour.White).Bytes : Colour.White.Bytes,
        (_own?.Flat ?? _shared.Flat ?? Colour.White).Bytes,
        Byte(_own?.Greyness ?? _shared.Greyness) | Byte(_own?.Gilding ?? _shared.Gilding) << 8 | Byte(_own?.Flatness ?? _shared.Flatness) << 16 | Byte(_own?.Glow ?? _shared.Glow) << 24,
        Mask == null ? 9 : Reveal ?? -9,
        _own?.Shine ?? _shared.Shine ?? 9);

    static uint Byte(float? share) => (uint)(Math.Clamp(share ?? 0, 0, 1) * 255 + .5f);
}
