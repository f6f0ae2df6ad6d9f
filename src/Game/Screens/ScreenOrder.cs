using Quenlith.Match3;

namespace Quenlith;

/// <summary>
/// Who is in front of whom on the screen, from back to front. Three things decide, one after the other: the camera, the sorting layer
/// (<see cref="TarvoSortingLayerNames"/>) and the order within that layer.
/// </summary>
static class ScreenOrder
{
    /// <summary>The sorting layer of all that stands before the screens. What flies to a goal is between the two, on a board layer.</summary>
    internal const string Layer = TarvoSortingLayerNames.Ui;

    /// <summary>The cameras: the room with the heroine, the board, and all that belongs to the interface.</summary>
    internal const int RoomCamera = BoardCamera - 1;
    internal const int BoardCamera = 50;
    internal const int InterfaceCamera = 100;

    /// <summary>On the board, above everything that lies on it (<see cref="TarvoSortingLayerNames.BoardMaskUpper"/>).</summary>
    internal const int FlyingRocket = 100;
    internal const int RocketCargo = FlyingRocket + 1;
    internal const int FiringColorBall = 200;

    /// <summary>In the layer of the room.</summary>
    internal const int Heroine = 5;

    /// <summary>In the layer of the story screen: its upper bar, when the phone is up.</summary>
    internal const int TopBarOverPhone = 20;

    // From here on in Layer.
    internal const int Tool = 20;
    internal const int UnsavedSign = 40;

    /// <summary>At the win the heroine stands behind every popup but the one with her star.</summary>
    internal const int HeroineBehindPopups = Popups;

    /// <summary>The first popup is one above this, and each further one above the last.</summary>
    internal const int Popups = 50;

    /// <summary>She looks over the panel of the win popup, in front of its backdrop.</summary>
    internal const int HeroineAtWin = Popups + 2;
    internal const int WinPanel = Popups + 10;

    internal const int Celebration = 100;

    /// <summary>What a tutorial lifts above popups and the spotlight: the control to press, the hint, and the finger or arrow.</summary>
    internal const int TutorialControl = 201;
    internal const int TutorialHint = 202;
    internal const int TutorialPointer = 203;

    internal const int FadeCover = 300;
    internal const int LoadingCover = 301;
}
