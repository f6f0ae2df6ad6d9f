using System.Runtime.InteropServices;

namespace Desktop.Painting;

/// <summary>
/// Where no graphics card draws, the driver keeps textures in the process's own memory. The first use of fresh memory takes far longer
/// than copying a picture there, so another thread does that before a texture is created.
/// </summary>
sealed unsafe partial class DriverMemory
{
    const int TrimThreshold = -1;
    const int MapThreshold = -3;

    /// <summary>The largest that the C library accepts.</summary>
    const int LargestBlock = 32 << 20;

    /// <summary>The driver aligns the rows and mip levels of a texture, which takes some more.</summary>
    const int Padding = 256 << 10;

    readonly void* block;
    readonly Task preparation;

    /// <summary>Takes the memory on the thread that will create the texture, because each has a heap of its own.</summary>
    internal DriverMemory(long bytes)
    {
        var size = (nuint)(bytes + bytes / 8 + Padding);
        block = NativeMemory.Alloc(size);
        preparation = Task.Run(() => NativeMemory.Clear(block, size));
    }

    internal bool IsReady => preparation.IsCompleted;

    /// <summary>Keeps freed memory for the next texture. Returns false, and does nothing, where a graphics card draws.</summary>
    internal static bool TryEnable(string driver)
    {
        if (!OperatingSystem.IsLinux() || !driver.Contains("llvmpipe", StringComparison.Ordinal))
            return false;

        try
        {
            return SetOption(MapThreshold, LargestBlock) != 0 && SetOption(TrimThreshold, int.MaxValue) != 0;
        }
        catch (EntryPointNotFoundException)
        {
            return false;
        }
    }

    /// <summary>Frees the memory for the texture, which must be created next.</summary>
    internal void Release()
    {
        preparation.Wait();
        NativeMemory.Free(block);
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
