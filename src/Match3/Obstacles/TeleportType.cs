namespace Modules.Match3;

/// <summary>The two ends of a teleport pair. The numbers are stored in level files.</summary>
public enum TeleportType : ushort
{
    In = 1,
    Out = 2,
}
