using System.Numerics;
using Engine;

namespace Quenlith.Match3.Fading;

/// <summary>One cell of a hole: its column and row, and where it is.</summary>
public readonly record struct PolygonPartInitialInfo(Vector2Int coordinates, Vector3 position);
