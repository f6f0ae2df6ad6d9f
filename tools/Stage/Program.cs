using Stage;

return args switch
{
    ["level-check", .. var files] => LevelCheckCommand.Run(files),
    _ => 0,
};
