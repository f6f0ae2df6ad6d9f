using Modules.Story;

namespace Quenlith.Story;

/// <summary>Chains the key scenes of a loaded script into a recap that ends in the resume state, and undoes that afterwards.</summary>
sealed class RecapRoute
{
    readonly ScriptData script;
    readonly List<Action> linkRestorers = [];

    /// <summary>Scenes that are missing, empty or have no first state are left out.</summary>
    internal RecapRoute(ScriptData script, IEnumerable<string> sceneNames, string resumeState)
    {
        this.script = script;
        script.ResetCutsceneStates();
        FirstState = resumeState;
        foreach (var scene in sceneNames.Reverse().Select(script.FindScene))
        {
            if (scene?.GetFirstState() is not { } first)
                continue;

            scene.IsCutscene = true;
            RedirectExits(scene, FirstState);
            FirstState = first.Name!;
        }
    }

    /// <summary>Where play begins: in the first scene, or without any in the resume state.</summary>
    internal string FirstState { get; }

    /// <summary>Restores the script's links, so that normal play can continue through a recapped scene.</summary>
    internal void Undo()
    {
        linkRestorers.ForEach(restore => restore());
        linkRestorers.Clear();
        script.ResetCutsceneStates();
    }

    void RedirectExits(SceneData scene, string target)
    {
        var states = scene.GetAllStates();
        foreach (var state in states)
        {
            Redirect(state.defaultStateLink, link => state.defaultStateLink = link);
            foreach (var answer in state.bubbleData.Answers.Concat(state.wardrobeSettings?.TransferDatas ?? []))
                Redirect(answer.stateLink, link => answer.stateLink = link!);

            void Redirect(string? link, Action<string?> setLink)
            {
                if (link != state.Name && states.Exists(other => other.Name == link))
                    return;

                setLink(target);
                linkRestorers.Add(() => setLink(link));
            }
        }
    }
}
