using System.Numerics;
using Engine;
using Raylib_cs;
using static Engine.Words;

namespace Bench.Budgets;

/// <summary>Drawing many small moving sprites, compared with the graphics library's own call for each of them.</summary>
sealed class Sprites : Budget
{
    const int Count = 20_000;

    public override IEnumerable<Line> Measure()
    {
        var (crowd, own, others) = (new Crowd(), new List<double>(), new List<double>());
        Stage.Open(() => Layers([new Camera(), crowd]));
        for (var round = 0; round < 6; round++)
        {
            own.AddRange(Stage.Time(30, Stage.Frame));
            others.AddRange(Stage.Time(30, crowd.DrawSingly));
        }
        var (ours, theirs) = (own.Order().ElementAt(own.Count / 2), others.Order().ElementAt(others.Count / 2));
        yield return new(ours / theirs, .8, $"of the time of single calls: {ours:0.0} against {theirs:0.0} ms");
        yield return new(Stage.Garbage(120, Stage.Frame), 0, "bytes of garbage a frame");
    }

    sealed class Crowd : Component, IFrame
    {
        static readonly Sprite _sprite = new("spark");
        readonly SceneObject[] _parts = new SceneObject[Count];
        readonly Vector2[] _places = new Vector2[Count], _steps = new Vector2[Count];

        public Crowd()
        {
            var luck = new Random(1);
            for (var i = 0; i < Count; i++)
            {
                _places[i] = new(luck.NextSingle() * 1260, luck.NextSingle() * 700);
                _steps[i] = new(luck.NextSingle() * 4 - 2, luck.NextSingle() * 4 - 2);
                _parts[i] = new Figure { Sprite = _sprite }.Put(0, 0, .4f);
            }
            Object.Add(_parts);
        }

        public void OnFrame()
        {
            Move();
            for (var i = 0; i < Count; i++) _parts[i].Position = new((_places[i] - Screen.Size / 2) / 102.4f, 0);
        }

        /// <summary>Draws the same frame without the engine.</summary>
        public void DrawSingly()
        {
            Move();
            var place = Atlas.Find(_sprite, null, .4f);
            var texture = new Texture2D { Id = Atlas.Texture(place.Page), Width = 2048, Height = 1024, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            var area = new Rectangle(place.Area.Min, place.Area.Size);
            Window.Listen();
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Color.SkyBlue);
            Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
            foreach (var at in _places) Raylib.DrawTextureRec(texture, area, at, Color.White);
            Raylib.EndBlendMode();
            Rlgl.DrawRenderBatchActive();
            Raylib.SwapScreenBuffer();
        }

        void Move()
        {
            for (var i = 0; i < Count; i++)
            {
                _places[i] += _steps[i];
                if (_places[i].X is < 0 or > 1260) _steps[i].X = -_steps[i].X;
                if (_places[i].Y is < 0 or > 700) _steps[i].Y = -_steps[i].Y;
            }
        }
    }
}
