using System.Diagnostics;
using System.Reflection;

/// <summary>
/// Runs a static method of a test project in a second process: the tests' program starts once more, and the runtime
/// calls <see cref="Initialize"/> before its Main. The runtime finds this class by its name.
/// </summary>
static class StartupHook
{
    const string MethodVariable = "SECOND_PROCESS_METHOD";
    const string ArgumentVariable = "SECOND_PROCESS_ARGUMENT";

    public static Process Start(Action<string> method, string argument)
    {
        var assembly = typeof(StartupHook).Assembly.Location;
        var start = new ProcessStartInfo(Environment.ProcessPath!) { RedirectStandardOutput = true };
        if (Path.GetFileNameWithoutExtension(start.FileName) == "dotnet")
            start.ArgumentList.Add(assembly);
        start.Environment["DOTNET_STARTUP_HOOKS"] = assembly;
        // A process that is killed would leave the pipes of its diagnostics behind.
        start.Environment["DOTNET_EnableDiagnostics"] = "0";
        start.Environment[MethodVariable] = $"{method.Method.DeclaringType}:{method.Method.Name}";
        start.Environment[ArgumentVariable] = argument;
        return Process.Start(start)!;
    }

    public static void Initialize()
    {
        var names = Environment.GetEnvironmentVariable(MethodVariable)!.Split(':');
        var type = typeof(StartupHook).Assembly.GetType(names[0])!;
        var method = type.GetMethod(names[1], BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public)!;
        method.CreateDelegate<Action<string>>()(Environment.GetEnvironmentVariable(ArgumentVariable)!);
        Environment.Exit(0);
    }
}
