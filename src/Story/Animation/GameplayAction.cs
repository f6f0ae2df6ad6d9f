using Engine.Animation;

namespace Modules.Story;

/// <summary>A state behaviour that does something and calls back when it is done; the base is done at once.</summary>
public class GameplayAction : StateBehaviour
{
    public virtual void StartStateAction(Animator animator, Action? callback) => callback?.Invoke();
}
