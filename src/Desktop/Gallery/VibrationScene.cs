using System.Numerics;
using Desktop.Services;
using Engine;
using Quenlith.Services;

namespace Desktop.Gallery;

/// <summary>The debug panel of the vibrations. A gamepad rumbles, and the star swells with the strength.</summary>
sealed class VibrationScene : Component
{
    const float FadePerSecond = 1;

    float shownStrength;

    [GallerySubject("Vibration", "Interface/iconVibration")]
    internal static void Build()
    {
        DesktopPlatform.RegisterVibration();
        GalleryKit.AddCamera();
        new SceneObject("Panel").Add<TestVibration>();
        GalleryKit.AddSprite("Pieces/star", 0, -830).Add<VibrationScene>();
    }

    protected override void OnFrame(float deltaTime)
    {
        shownStrength = MathF.Max(LocalVibration.Strength, shownStrength - FadePerSecond * deltaTime);
        Transform.LocalScale = new Vector3(1 + shownStrength);
    }
}
