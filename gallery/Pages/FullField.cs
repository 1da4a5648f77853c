using System.Numerics;
using Engine;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>A field as full as in the game. The camera moves, rests, and changes between its two sizes.</summary>
sealed class FullField : Page
{
    public override SceneObject Open() => Layers([new Flight(), Island.Make(side: 24, birds: 60)]);

    sealed class Flight : Component, IFrame
    {
        const float Near = 360 / 51.2f, Far = Near / .6f;
        readonly Camera _camera = new() { Size = Near, RestingSizes = [Near, Far] };
        double _second;

        public Flight() => Build(_camera);

        // Moves for four seconds and rests for one. Every second round ends at the other size.
        public void OnFrame()
        {
            _second += Clock.RealDelta;
            var (round, part) = ((int)(_second / 5), (float)Math.Min(_second % 5 / 4, 1));
            var angle = (round + part * part * (3 - 2 * part)) * MathF.Tau / 6;
            Object.Position = new(MathF.Sin(angle) * 9, MathF.Sin(angle * 2) * 5, 0);
            var zoom = Math.Clamp(part * 4 - 3, 0, 1);
            _camera.Size = float.Lerp(round / 2 % 2 == 0 ? Near : Far, (round + 1) / 2 % 2 == 0 ? Near : Far, zoom);
        }
    }
}
