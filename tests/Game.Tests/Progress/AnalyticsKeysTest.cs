/*
 * Checks the texts in which level goals and boosters are reported, where empty lists give an empty
 * text and not "{}".
 */
using Modules.Match3;
using Modules.Match3.Data;

namespace Quenlith.Tests.Progress;

public class AnalyticsKeysTest
{
    [Fact]
    public void GoalsAreReportedByKindWithTheirProgress()
    {
        // TargetCount is what is left, so 5 of 20 gives 0.75 and 2 of 3 gives 0.33. The
        // increasable goal counts upwards, so 3 of 12 gives 0.25.
        TargetData[] goals =
        [
            new ObjectTargetData(ObjectType.Object, (ObjectColor)2, 20) { TargetCount = 5 },
            new ObjectTargetData(ObjectType.Object, null, 3) { TargetCount = 2 },
            new ObjectTargetData((ObjectType)5, null, 4) { TargetCount = 0 },
            new ProtectionTargetData((ProtectionType)7, isIncreasable: true, neededCount: 12, count: 3),
            new HeartsTargetData(null, 1),
            new UnderTileTargetData(0, null),
        ];

        Assert.Equal("""{"t2":0.75,"t-1":0.33,"t15":1,"t7":0.25,"t25":0,"t310":1}""", AnalyticsKeys.GetLevelTargetJSON(goals));
        Assert.Equal(("", ""), (AnalyticsKeys.GetLevelTargetJSON([]), AnalyticsKeys.GetBoostersJSON([], null)));
    }
}
