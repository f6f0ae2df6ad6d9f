namespace Modules.Match3.Data;

/// <summary>A mail box holds letters.</summary>
public class MailBoxGeneratorDataCreator : IGeneratorDataCreator
{
    public GeneratorData CreateDefault() => Create(mailsPerLaunch: 3);

    public static GeneratorData Create(int mailsPerLaunch) =>
        new(1, [new(new BoardObjectData(ObjectType.Mail), chance: 1, mailsPerLaunch, mailsPerLaunch)]);
}
