using Engine.Bench;

BusyFrame.Run();
TemplateCopy.Run();
IdleScene.Run();
return Bench.HasFailed ? 1 : 0;
