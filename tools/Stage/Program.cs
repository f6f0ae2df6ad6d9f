using Stage;

return args switch
{
    ["level-check", .. var files] => LevelCheckCommand.Run(files),
    _ => PlayCommand.Run(args, Console.Out, Console.Error),
};
