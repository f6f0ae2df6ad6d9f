using Engine;
using Engine.Interface;
using Engine.Touch;
using Quenlith;
using Quenlith.Services;
using ButtonIndex = Quenlith.Services.QzAndroidButtonOnPopup.ButtonIndex;

namespace Desktop.Tests;

public sealed class DialogTest : GameTest
{
    [Fact]
    public void AQuestionOfThePlatformIsAnsweredOrLeftOpen()
    {
        Launch.Game();
        Pass(7);
        var answers = new List<string>();
        Ask();
        Input.Press(Key.Escape);
        Pass(1);
        Assert.Empty(answers);
        Assert.Empty(UiManager.Instance.ActivePopups);

        Ask();
        var place = UiManager.WorldToScreenPoint(Scenes.FindAll<Button>().Last().Transform.Position);
        Input.Press(new(place.X, place.Y));
        Pass(0.05f);
        Input.Lift();
        Pass(1);
        Assert.Equal(["Never"], answers);
        Assert.Empty(UiManager.Instance.ActivePopups);

        void Ask()
        {
            QzActivity.ShowPopup("Rain", "Shall we stay in?", true, [Answer("Yes", ButtonIndex.Positive), Answer("Never", ButtonIndex.Neutral)], false);
            Pass(1);
        }

        QzAndroidButtonOnPopup Answer(string label, ButtonIndex index) =>
            new() { label = label, index = index, clickCallback = () => answers.Add(label) };
    }
}
