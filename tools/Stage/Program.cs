return Stage.CommandLine.Run(args, Console.Out, Console.Error);
