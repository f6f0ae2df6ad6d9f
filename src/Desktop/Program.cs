using Desktop;
using Engine;
using Engine.Platform;

Application.Name = "Quenlith";
var options = Options.Read(args);
if (options is null)
    return 1;

Launch.Scene(options.Scene);
if (options.Shot is { } file)
{
    using var studio = new Studio();
    for (var time = 0f; time < options.After; time += GameLoop.StepSeconds)
        GameLoop.Step();
    studio.ShootWindow(options.Width, options.Height).Save(file);
    return 0;
}

using var window = new MainWindow(options.Width, options.Height);
window.Run();
return 0;
