using Engine.Animation;

namespace Modules.Story;

/// <summary>A state behaviour that runs an action and calls back when it is done. The base calls back at once.</summary>
public class GameplayAction : StateBehaviour
{
    public virtual void StartStateAction(Animator animator, Action? callback) => callback?.Invoke();
}
