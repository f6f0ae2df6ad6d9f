using System.ComponentModel;
using System.Diagnostics;
using Engine;

namespace Desktop.Services;

/// <summary>Shows a reminder as a desktop notification, or logs it if no notifier is installed.</summary>
static class SystemNotifier
{
    internal static void Show(PlannedReminder reminder)
    {
        try
        {
            // The texts are passed as arguments of their own, never through a shell or inside a script.
            using var notifier = OperatingSystem.IsMacOS()
                ? Process.Start("osascript", ["-e", "on run {t, m}", "-e", "display notification m with title t", "-e", "end run", "--",
                    reminder.title, reminder.text])
                : Process.Start("notify-send", ["--", reminder.title, reminder.text]);
        }
        catch (Win32Exception)
        {
            Log.Info($"{reminder.title}: {reminder.text}");
        }
    }
}
