/*
 * Paints a text in layers: the ground of a marked text, the outlines, the letters with their
 * icons, and the caret. OnPaint takes the places from Layout, in canvas units from the upper left
 * corner of the box, and Prepare turns them into glyph pictures and whole pixels. These are kept
 * in _letters until the layout's version, the atlas epoch or the zoom changes. They are relative
 * to the box, so a text that only moves needs no new preparation.
 */
namespace LarderLane.Engine;

public sealed partial class Text
{
    const float SmallText = 40;         // below this size in pixels, letters stand between whole pixels

    static readonly Color outlineColor = "2B2440";

    /// <summary>Letters as they were last painted, with their places in pixels.</summary>
    sealed class Letters
    {
        /// <summary>
        /// May be longer than the layout: only the first Count entries belong to it.
        /// </summary>
        public (GlyphArt Art, float X, float Y)[] All = [];
        public int Version, Epoch;
        public float Zoom;
    }

    [NotCopied] Letters? _letters;
    int _caret = -1;
    bool _isMarked;

    /// <summary>Before which character a caret stands; -1 for none.</summary>
    internal int Caret { get => _caret; set => Change(ref _caret, value); }

    /// <summary>Stands on a coloured ground, as text does that the next key replaces.</summary>
    internal bool IsMarked { get => _isMarked; set => Change(ref _isMarked, value); }

    private protected override void OnPaint(Painter painter, float zoom)
    {
        var area = Rect.Rect;
        // The canvas counts upwards and the painter downwards, so y is the negated top edge: Y
        // 100, height 50 and zoom 2 give -300. Letters may reach out of the rectangle, hence the
        // margin of one text size.
        float x = area.X * zoom, y = -(area.Y + area.Height) * zoom, margin = _style.Size * zoom;
        if (!painter.IsSeen(x - margin, y - margin, area.Width * zoom + margin * 2, area.Height * zoom + margin * 2)
            && area is { Width: > 0, Height: > 0 }) return;
        // Reading Layout lays the text out again if needed and so raises its Version, by which
        // Prepare knows that its letters are outdated.
        var layout = Layout;
        var letters = Prepare(painter, layout, zoom);
        painter.Snap(ref x, ref y);

        float cap = World.Current.Interface.Typesetter.Fonts.Main(_style.Light).CapHeight * layout.Size * zoom;
        if (_isMarked && layout.Count > 0)
        {
            uint ground = painter.Pack(new Color(0.35f, 0.7f, 1, 0.45f));
            // The ground reaches from 1.4 capital heights above the baseline to 0.4 below it: with
            // a cap of 20 pixels, 28 above and 8 below.
            painter.Fill(x + layout.Glyphs[0].X * zoom, y + layout.Glyphs[0].Y * zoom - cap * 1.4f, Measured(int.MaxValue) * zoom,
                cap * 1.8f, ground, ground);
        }

        // outlines first, so that no letter covers its neighbour
        if (_style.Outline > 0)
        {
            uint outline = painter.Pack(outlineColor.WithAlpha(Color.A));
            for (int i = 0; i < layout.Count; i++)
            {
                ref var letter = ref letters.All[i];
                var back = letter.Art.Back;
                if (!back.IsEmpty)
                    painter.Quad(x + letter.X + letter.Art.BackX, y + letter.Y + letter.Art.BackY, back.Width, back.Height, back, outline, outline,
                        Grey);
            }
        }
        // On the way out, letters would let their own outline shine through; so they fade a little later than it.
        float faded = 1 - Maths.Clamp01(Color.A * painter.Alpha), later = _style.Outline > 0 && faded > 0 ? 1 + faded : 1;
        // With Color.A at 0.5 and the painter's alpha at 1, faded is 0.5 and later 1.5, so the
        // letters get 0.75 while the outline has 0.5. At full alpha both are equal.
        var tint = Color.WithAlpha(Color.A * later);
        Color head = _style.Color * tint, foot = (_style.FootColor ?? _style.Color) * tint;
        uint packed = painter.Pack(head);
        for (int i = 0; i < layout.Count; i++)
        {
            ref readonly var glyph = ref layout.Glyphs[i];
            ref var letter = ref letters.All[i];
            if (glyph.Face == ShapedText.NoFace)
            {
                PaintIcon(painter, layout, glyph, x, y, zoom);
                continue;
            }
            var fill = letter.Art.Fill;
            if (fill.IsEmpty) continue;
            float top = letter.Y + letter.Art.FillY;
            uint from = packed, to = packed;
            // A span's colour replaces the gradient too. Source is set here, since plain layouts,
            // which have none, give their glyphs span 0.
            if (glyph.Span > 0) from = to = painter.Pack(layout.Source!.Colors[glyph.Span - 1] * tint);
            else if (_style.FootColor != null)
            {
                // The gradient is measured from the baseline, not from each letter's own box, so
                // neighbours match: a letter as tall as a capital starts at 1, the head colour,
                // one of 0.7 of that height at 0.7, and both reach the foot colour at the
                // baseline.
                from = painter.Pack(Color.Lerp(foot, head, (letter.Y - top) / cap));
                to = painter.Pack(Color.Lerp(foot, head, (letter.Y - top - fill.Height) / cap));
            }
            painter.Quad(x + letter.X + letter.Art.FillX, y + top, fill.Width, fill.Height, fill, from, to, Grey);
        }
        if (_caret >= 0) PaintCaret(painter, layout, x, y, zoom, cap, packed);
    }

    Letters Prepare(Painter painter, TextLayout layout, float zoom)
    {
        var letters = _letters ??= new Letters();
        // The style needs no check: its setter calls Redo, and the next Layout then has a new
        // Version.
        if (letters.Version == layout.Version && letters.Epoch == painter.Atlas.Epoch && letters.Zoom == zoom) return letters;
        (letters.Version, letters.Epoch, letters.Zoom) = (layout.Version, painter.Atlas.Epoch, zoom);
        // A quarter is added as reserve, so 40 glyphs get 50 places. The old entries need no copy,
        // as they are filled anew below.
        if (letters.All.Length < layout.Count) letters.All = new (GlyphArt, float, float)[Math.Max(8, layout.Count * 5 / 4)];
        float size = layout.Size * zoom;
        for (int i = 0; i < layout.Count; i++)
        {
            ref readonly var glyph = ref layout.Glyphs[i];
            if (glyph.Face == ShapedText.NoFace) continue;
            float at = glyph.X * zoom, left = size < SmallText ? MathF.Floor(at) : MathF.Round(at);
            // Small letters are drawn in quarter pixels: a place of 10.6 becomes pixel 10 with
            // phase 2. Large ones go to the nearest pixel with phase 0, so fewer pictures are
            // needed.
            int phase = size < SmallText ? (int)((at - left) * 4) : 0;
            letters.All[i] = (painter.Glyph(glyph, size, phase, _style), left, MathF.Round(glyph.Y * zoom));
        }
        return letters;
    }

    void PaintIcon(Painter painter, TextLayout layout, in PlacedGlyph glyph, float x, float y, float zoom)
    {
        // An icon that isn't found leaves its gap, because its advance is already part of the
        // layout.
        if (World.Current.Interface.FindIcon?.Invoke(layout.Source!.Icons[glyph.Id]) is not { } icon) return;
        // The width is fixed and the height follows the picture: at a side of 30, one of 64 by 32
        // is 15 high. 1.12 stays within IconAdvance and leaves a little air on both sides.
        float side = MathF.Round(layout.Size * zoom * 1.12f);
        painter.Picture(icon, x + glyph.X * zoom, y + glyph.Y * zoom, side, side * icon.Size.Y / icon.Size.X, side,
            painter.Pack(Color.White.WithAlpha(Color.A)), Grey);
    }

    void PaintCaret(Painter painter, TextLayout layout, float x, float y, float zoom, float cap, uint color)
    {
        // before the first letter, or behind the one that precedes it
        float at = layout.Count > 0 ? layout.Glyphs[0].X : (Rect.Width - layout.Width) / 2,
            baseline = layout.Count > 0 ? layout.Glyphs[0].Y : (Rect.Height * zoom + cap) / 2 / zoom;
        // An empty text has no glyph to go by, so the caret stands where the alignment would let
        // the first one begin.
        if (layout.Count == 0 && _alignX != Align.Center) at = _alignX == Align.Start ? 0 : Rect.Width;
        if (_caret > 0) at = Measured(_caret) + (layout.Count > 0 ? layout.Glyphs[0].X : at);
        // Rounding could give 0 at a small zoom, so one pixel is the least.
        float width = MathF.Max(1, MathF.Round(2.5f * zoom));
        painter.Fill(MathF.Round(x + at * zoom), MathF.Round(y + baseline * zoom - cap * 1.2f), width, MathF.Round(cap * 1.4f), color, color);
    }

    /// <summary>The length of the first characters, in canvas units.</summary>
    float Measured(int characters)
    {
        float length = 0;
        var source = Layout.Source;
        // The limit lets a caller pass int.MaxValue for the whole text.
        for (int i = 0; source != null && i < Math.Min(characters, source.Text.Length); i++) length += source.Advance[i];
        return length * Layout.Size;
    }
}
