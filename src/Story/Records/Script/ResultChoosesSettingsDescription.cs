namespace Modules.Story;

/// <summary>Describes the result that a sum of choice weights leads to.</summary>
public class ResultChoosesSettingsDescription : ChoosesSettingDescription
{
    public int weight;

    public ResultChoosesSettingsDescription() { }

    public ResultChoosesSettingsDescription(ResultChoosesSettingsDescription other) : base(other) => weight = other.weight;
}
