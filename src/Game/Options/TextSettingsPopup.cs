using Engine.Interface;
using Modules.Story;

namespace Quenlith;

/// <summary>Lets the reader choose the size of the stories' texts.</summary>
public class TextSettingsPopup : BasePopup, IClosable
{
    public Slider slider = null!;
    public float minScale = 0.5f;
    public float maxScale = StoryLayout.LargestTextScale;
    public int numberOfSteps;

    public void Close(bool immediately) => Quit(immediately);

    protected override void OnCreated()
    {
        slider.SetRange(0, numberOfSteps);
        slider.Value = numberOfSteps * Math.Clamp((TextScaleManager.TextSizeScale - minScale) / (maxScale - minScale), 0, 1);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        slider.Changed += Slider_OnChanged;
    }

    protected override void OnDisabled()
    {
        slider.Changed -= Slider_OnChanged;
        base.OnDisabled();
    }

    void Slider_OnChanged(float value) => TextScaleManager.SetTextScale(float.Lerp(minScale, maxScale, value / numberOfSteps));
}
