using Engine;
using Modules.Assets;

namespace Quenlith;

/// <summary>The first scene: the root of all managers, which makes the rest.</summary>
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

    static List<AssetLinkWrapper> LinksTo(IEnumerable<ManagerTemplate> templates) =>
        [.. templates.Select(template => new AssetLinkWrapper { link = AssetLink.ToResource(template.Path) })];
}
