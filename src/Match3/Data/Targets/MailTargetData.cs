namespace Modules.Match3.Data;

/// <summary>Collect letters, in old levels. Nothing counts for it.</summary>
[Obsolete("Use an ObjectTargetData of the kind Mail.")]
public class MailTargetData : TargetData
{
    public const ushort MailsPerLaunchDefault = 3;

    public ushort mailsPerLaunch = MailsPerLaunchDefault;

    public MailTargetData() { }

    public MailTargetData(ushort count, ushort mailsPerLaunch) : base(count) => this.mailsPerLaunch = mailsPerLaunch;

    public override bool IsValidObject(BoardObject boardObject) => boardObject.ObjectType == ObjectType.Mail;

    public override MailTargetData Clone() => new(Count, mailsPerLaunch);
}
