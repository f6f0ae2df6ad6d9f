using Engine;
using Engine.Touch;
using Modules.Story;

namespace Quenlith.Story;

/// <summary>Passes taps on to the button that goes on, from something that lies over it and takes drags for itself.</summary>
public class NextButtonRelay : Component, IPressReceiver
{
    public AnswerButton nextButton = null!;

    void IPressReceiver.OnPressed(Contact contact)
    {
        if (nextButton.targetGraphic.catchesTouches)
            nextButton.OnPointerDown();
    }

    void IPressReceiver.OnReleased(Contact contact) => nextButton.OnPointerUp(contact);
}
