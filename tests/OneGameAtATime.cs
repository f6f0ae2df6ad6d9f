// A process runs one game, so the tests of a project take turns. The projects run side by side.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]
