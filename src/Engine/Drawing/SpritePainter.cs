using System.Numerics;
using SkiaSharp;

namespace LarderLane.Engine;

/// <summary>Paints a sprite into a field of the given size. The zoom says how many canvas units each unit of the field is shown as.</summary>
public delegate void SpritePainter(SKCanvas canvas, Vector2 size, float zoom);
