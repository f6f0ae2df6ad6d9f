/*
 * Gives the manager lists to the scene's only object as links to resource paths, the same paths
 * under which Game.Register registers the function that builds each manager.
 */
using Engine;
using Modules.Assets;

namespace Quenlith;

/// <summary>Builds the first scene, which holds only the <see cref="ApplicationManager"/>.</summary>
static class MainScene
{
    [SceneBuilder(ScenesNames.MainScene)]
    internal static void Build()
    {
        LoadingPicture.QueuePreload();
        new SceneObject("ApplicationManager").Add<ApplicationManager>(manager =>
        {
            manager.preLoadManagersTemplates = LinksTo(Managers.First);
            manager.postLoadManagersTemplates = LinksTo(Managers.Second);
        });
    }

    /// <summary>
    /// The links keep the order of the templates.
    /// </summary>
    static List<AssetLinkWrapper> LinksTo(IEnumerable<ManagerTemplate> templates) =>
        [.. templates.Select(template => new AssetLinkWrapper { link = AssetLink.ToResource(template.Path) })];
}
