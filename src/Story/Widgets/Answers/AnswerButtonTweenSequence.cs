/*
 * Plays the clips in turn from one endless routine, Reflect, whose handle doubles as the flag for
 * IsAnimationActive. Starting again replaces the running routine, so two never drive the same
 * clips; stopping also freezes the active clips.
 */
using Engine;
using Engine.Animation;

namespace Modules.Story;

/// <summary>Runs a glint over the answers, one after the other, while the reader hesitates.</summary>
public class AnswerButtonTweenSequence : Component
{
    const float SecondsPerButton = 1.35f;
    const float SecondsBetweenRounds = 4;

    public ClipPlayer[] answerButtonReflection = [];

    Routine? reflectionAnimationRoutine;

    public bool IsAnimationActive => reflectionAnimationRoutine is not null;

    public void StartAnimation()
    {
        reflectionAnimationRoutine?.Stop();
        reflectionAnimationRoutine = StartRoutine(Reflect());
    }

    public void StopAnimation()
    {
        reflectionAnimationRoutine?.Stop();
        reflectionAnimationRoutine = null;
        ResetAnimations();
    }

    /// <summary>Freezes each glint on its first frame.</summary>
    public void ResetAnimations()
    {
        foreach (var reflection in answerButtonReflection.Where(reflection => reflection.Owner.IsActiveInHierarchy))
            PlayFromStart(reflection, speed: 0);
    }

    public void RewindAnimation() => Array.ForEach(answerButtonReflection, reflection => reflection.Rewind());

    IEnumerator<Wait> Reflect()
    {
        while (true)
        {
            foreach (var reflection in answerButtonReflection)
            {
                // Activity is checked at each turn, so a hidden answer costs no time. Three active
                // answers make a round of 3 * 1.35 + 4 = 8.05 seconds.
                if (!reflection.Owner.IsActiveInHierarchy)
                    continue;

                PlayFromStart(reflection, speed: 1);
                yield return Wait.For(SecondsPerButton);
            }

            // This wait also runs when no answer is active, which keeps the endless loop from
            // spinning without a yield.
            yield return Wait.For(SecondsBetweenRounds);
        }
    }

    static void PlayFromStart(ClipPlayer reflection, float speed)
    {
        reflection.speed = speed;
        reflection.Rewind();
        reflection.Play();
    }
}
