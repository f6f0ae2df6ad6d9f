using System.Numerics;
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Singletons;
using Modules.Story;

namespace Quenlith.Customization;

/// <summary>Where the camera goes while a character who stands in the origin is customized.</summary>
public class CustomizationSettings : ScriptableSingleton<CustomizationSettings>
{
    const float MoveSeconds = 0.7f;
    const float BlurPerZoom = 5;
    const float WholeFigureZoom = 0.66f;

    /// <summary>The middle of what the tabs and the panel leave free, from the middle of the screen.</summary>
    const float FreeMiddle = 130;

    public StateCameraData defaultSettings = new();
    public Dictionary<CharacterPartCategory, StateCameraData> cameraSettings = [];

    /// <summary>For the general page, and for categories without a camera of their own.</summary>
    public StateCameraData DefaultSettings => defaultSettings;

    public IReadOnlyDictionary<CharacterPartCategory, StateCameraData> CameraSetings => cameraSettings;

    [ResourceBuilder(nameof(CustomizationSettings))]
    internal static CustomizationSettings Build() => new()
    {
        defaultSettings = Framing(height: 905, WholeFigureZoom),
        cameraSettings =
        {
            [CharacterPartCategory.Head] = Framing(height: 1530, zoom: 1.8f),
            [CharacterPartCategory.Hats] = Framing(height: 1560, zoom: 1.5f),
            [CharacterPartCategory.Hair] = Framing(height: 1480, zoom: 1.5f),
            [CharacterPartCategory.Accessories] = Framing(height: 1330, zoom: 1.15f),
            [CharacterPartCategory.Top] = Framing(height: 1280, zoom: 1.05f),
            [CharacterPartCategory.Bottom] = Framing(height: 620, zoom: 0.95f),
            [CharacterPartCategory.Footwear] = Framing(height: 290, zoom: 1.5f),
        },
    };

    /// <summary>A camera that shows that height above the floor in the middle of the free area.</summary>
    static StateCameraData Framing(float height, float zoom)
    {
        var camera = new StateCameraData { time = MoveSeconds, curveType = Ease.InOutCubic };
        var distance = Screen.Height / 2f / zoom / MathF.Tan(float.DegreesToRadians(camera.fieldOfView) / 2);
        camera.position = new Vector3(0, height - FreeMiddle / zoom, -distance);
        camera.depthOfField = (zoom - WholeFigureZoom) * BlurPerZoom;
        return camera;
    }
}
