using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Caches a layer in blocks of a texture that wraps round as the camera moves. A block is redrawn when it comes into view or when something in it has changed.</summary>
sealed class LayerCache
{
    const int Side = 128, AheadAtOnce = 2;

    /// <summary>Largest distance in pixels that Sway moves a point.</summary>
    const int Reach = 5;

    /// <summary>Looks of an empty block.</summary>
    const ulong Nothing = 1UL << 32;

    readonly Batcher _blocks = new();
    readonly List<Block> _near = [];
    Block[] _cached = [];
    (int X, int Y) _size;
    RenderTarget? _target;
    Vector2 _corner;

    /// <summary>Pixels round the window for which Pieces must be filled.</summary>
    internal const int Margin = 2 * Side;

    /// <summary>All quads of the layer in and round the window, in pixels of the field.</summary>
    internal Batcher Pieces { get; } = new();

    /// <summary>A block of the field, and a hash of everything visible in it.</summary>
    record struct Block(int X, int Y, ulong Looks, bool IsInWindow);

    /// <summary>Draws the layer over the whole window, whose lower left corner is this pixel of the field. Call Finish before the batcher is flushed.</summary>
    internal void Cover(Batcher to, Vector2 corner, Colour background, Colour light)
    {
        Renew(corner, background);
        var texel = new Vector2(Wrapped((int)corner.X, _size.X * Side), Wrapped((int)corner.Y, _size.Y * Side));
        // Cuts the window where the texture wraps round, as the processor copies only what lies in one piece.
        var cut = Vector2.Min(_target!.Size - texel, Screen.Size);
        Part(default, cut, texel);
        Part(new(cut.X, 0), new(Screen.Size.X, cut.Y), new(0, texel.Y));
        Part(new(0, cut.Y), new(cut.X, Screen.Size.Y), new(texel.X, 0));
        Part(cut, Screen.Size, default);

        void Part(Vector2 from, Vector2 end, Vector2 at)
        {
            if (end.X > from.X && end.Y > from.Y) to.Cover(_target!.Texture, Quad.Of(new(from, end)), Quad.Of(new(at, at + end - from)), light);
        }
    }

    /// <summary>Draws a transparent layer that sways in the wind.</summary>
    internal void Sway(Batcher to, Vector2 corner)
    {
        const int Half = Side / 2;
        if (Pieces.DrawCalls.IsEmpty && _target == null) return;
        Renew(corner, null);
        foreach (ref readonly var block in CollectionsMarshal.AsSpan(_near))
        {
            if (!block.IsInWindow || block.Looks == Nothing) continue;
            var (place, texel) = (new Vector2(block.X, block.Y) * Side, new Vector2(Wrapped(block.X, _size.X), Wrapped(block.Y, _size.Y)) * Side);
            for (var quarter = 0; quarter < 4; quarter++)
            {
                var step = new Vector2(quarter % 2, quarter / 2) * Half;
                var (pixels, texels) = (Quad.Of(new(place + step, place + step + new Vector2(Half))), Quad.Of(new(texel + step, texel + step + new Vector2(Half))));
                to.Lay(_target!.Texture, new(Blown(pixels.A), Blown(pixels.B), Blown(pixels.C), Blown(pixels.D)), texels);
            }
        }

        Vector2 Blown(Vector2 pixel) => pixel - corner + Wind(pixel);
    }

    /// <summary>Draws the changed blocks into the texture.</summary>
    internal void Finish()
    {
        if (_blocks.DrawCalls.IsEmpty) return;
        _target!.Begin();
        _blocks.Flush(_target.Size);
        RenderTarget.End();
    }

    // Powers of two wrap cheaply, and leave room for one block more than can be seen.
    unsafe void Fit()
    {
        var size = (Blocks(Screen.Size.X + 2 * Reach), Blocks(Screen.Size.Y + 2 * Reach));
        if (_size == size && _target != null) return;
        _target?.Unload();
        _size = size;
        _cached = new Block[_size.X * _size.Y];
        _target = new(new Vector2(_size.X, _size.Y) * Side);
        _target.Begin();
        GraphicsDevice.WarmUp(_target.Size);
        RenderTarget.End();

        static int Blocks(float pixels) => (int)BitOperations.RoundUpToPowerOf2((uint)MathF.Ceiling(pixels / Side) + 1);
    }

    // Chooses the visible blocks, and one more on the side to which the camera moves.
    (int Left, int Low, int Right, int High) Choose(Vector2 corner, ulong looks)
    {
        var (moved, reach) = (corner - _corner, new Vector2(Reach));
        _corner = corner;
        var (first, last) = (Pixels.Floor((corner - reach) / Side), Pixels.Floor((corner + Screen.Size + reach) / Side));
        var (left, right) = Ahead((int)first.X, (int)last.X, moved.X, _size.X);
        var (low, high) = Ahead((int)first.Y, (int)last.Y, moved.Y, _size.Y);
        _near.Clear();
        for (var y = low; y <= high; y++)
            for (var x = left; x <= right; x++) _near.Add(new(x, y, looks, x >= first.X && x <= last.X && y >= first.Y && y <= last.Y));
        return (left, low, right, high);

        static (int, int) Ahead(int first, int last, float moved, int room) =>
            moved == 0 || last - first + 2 > room ? (first, last) : moved > 0 ? (first, last + 1) : (first - 1, last);
    }

    // Hashes what would be drawn, which finds every change without being told.
    void Look((int Left, int Low, int Right, int High) area)
    {
        var near = CollectionsMarshal.AsSpan(_near);
        foreach (ref readonly var call in Pieces.DrawCalls)
        {
            var state = (ulong)call.State.GetHashCode();
            for (var quad = call.First; quad < call.First + call.Count; quad++)
            {
                var bounds = Pieces.Bounds(call, quad);
                var looks = Pieces.Sum(call, quad, state);
                var (left, right) = (Math.Max(area.Left, At(bounds.Min.X)), Math.Min(area.Right, At(bounds.Max.X)));
                var (low, high) = (Math.Max(area.Low, At(bounds.Min.Y)), Math.Min(area.High, At(bounds.Max.Y)));
                for (var y = low; y <= high; y++)
                    for (var x = left; x <= right; x++)
                    {
                        ref var block = ref near[(y - area.Low) * (area.Right - area.Left + 1) + x - area.Left];
                        block.Looks = BitOperations.RotateLeft(block.Looks, 5) * 0x9E3779B97F4A7C15 ^ looks;
                    }
            }
        }

        static int At(float pixel) => (int)MathF.Floor(pixel / Side);
    }

    void Renew(Vector2 corner, Colour? background)
    {
        Fit();
        Look(Choose(corner, background?.Rgb + 1 ?? Nothing));
        var ahead = 0;
        foreach (ref readonly var block in CollectionsMarshal.AsSpan(_near))
        {
            var (column, row) = (Wrapped(block.X, _size.X), Wrapped(block.Y, _size.Y));
            ref var cached = ref _cached[row * _size.X + column];
            if ((cached.X, cached.Y, cached.Looks) == (block.X, block.Y, block.Looks) || !block.IsInWindow && ahead++ >= AheadAtOnce) continue;
            cached = block;
            var place = new Box(new Vector2(column, row) * Side, new Vector2(column + 1, row + 1) * Side);
            _blocks.Clip(place);
            _blocks.Cover(GraphicsDevice.White, Quad.Of(place), default, background);
            _blocks.Copy(Pieces, new Box(new Vector2(block.X, block.Y) * Side, new Vector2(block.X + 1, block.Y + 1) * Side), place.Min);
        }
        Pieces.Clear();
    }

    // Long, slow waves.
    static Vector2 Wind(Vector2 pixel)
    {
        var now = (float)(Clock.Seconds % 1000 * Math.Tau);
        return new(MathF.Sin(pixel.Y / 130 + now * .1f) * 2, MathF.Sin(pixel.X / 170 + pixel.Y / 260 - now * .14f) * (Reach - 1));
    }

    static int Wrapped(int place, int size) => place & size - 1;
}
