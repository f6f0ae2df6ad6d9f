using Engine;
using Engine.Platform;

namespace Quenlith.Services;

/// <summary>Facts about the device: identifier, system version and performance class.</summary>
public static class DeviceInfo
{
    const int LIMIT_PROCESSOR_MHZ = 1400;
    const int LIMIT_RAM_MB = 1000;
    const int LIMIT_PROCESSOR_CORES = 4;

    /// <summary>Assumed, since there is no portable way to read the frequency. Any current desktop is above the limit.</summary>
    const int UsualProcessorMhz = 2000;

    static readonly Static<string?> installation = new(() => null);

    public enum PerformanceClass
    {
        TooLow = 0,
        iPhone4 = 1,
        iPhone4S = 2,
        iPad3 = 3,
        iPad4 = 4,
        iPhone5 = 5,
        High = 6,
    }

    /// <summary>A random identifier of this installation. It reveals nothing about the device or the player.</summary>
    public static string UUID => installation.Value ??= ReadInstallation();

    public static string OperationSystemVersion => (string)Platform.Find("android.os.Build$VERSION").Get("RELEASE")!;

    public static PerformanceClass CurrentClass =>
        ClassOf(UsualProcessorMhz, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20, Environment.ProcessorCount);

    public static PerformanceClass ClassOf(int processorMhz, long memoryMb, int cores) =>
        processorMhz < LIMIT_PROCESSOR_MHZ || memoryMb < LIMIT_RAM_MB || cores < LIMIT_PROCESSOR_CORES
            ? PerformanceClass.TooLow
            : PerformanceClass.High;

    static string ReadInstallation()
    {
        var file = Path.Combine(Application.UserFolder, "installation");
        var made = Guid.NewGuid().ToString();
        try
        {
            if (File.Exists(file) && Guid.TryParse(File.ReadAllText(file), out var known))
                return known.ToString();

            Directory.CreateDirectory(Application.UserFolder);
            File.WriteAllText(file, made);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{file} can't be used: {exception.Message}");
        }

        return made;
    }
}
