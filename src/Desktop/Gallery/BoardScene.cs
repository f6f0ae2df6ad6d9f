/*
 * Builds a still picture of a level from fixed sample values; nothing here runs after Build.
 * AddBoard turns a table of signs into sprites under one scaled root, while AddTop and AddTools
 * lay the interface on a canvas. Positions are absolute numbers, so moving a panel means moving
 * its contents as well.
 */
using System.Numerics;
using Engine;
using Engine.Drawing;
using Quenlith.Kit;

namespace Desktop.Gallery;

/// <summary>A level as the player sees it: moves and goals above, the board with its pieces, the tools below.</summary>
static class BoardScene
{
    const int Cell = 128;

    /// <summary>
    /// The first string is the top row. PictureOf gives the meaning of the signs; a dot has no
    /// picture, so its cell gets no piece. BoardSurface takes the same table.
    /// </summary>
    static readonly string[] board =
    [
        ".scrbdd.",
        "srrdfcrs",
        "ffccsrcs",
        "rbcVsscc",
        "bbrfLbdf",
        "ssdcrfBr",
        "cHbcfsdd",
        ".fcddss.",
    ];

    [GallerySubject("Full board", "Boosters/colorBall")]
    internal static void Build()
    {
        var camera = GalleryKit.AddCamera();
        var room = GalleryKit.AddSprite("Backgrounds/levelSewingRoom", 0, 0, 10);
        room.SortingLayerName = "Background";
        AddBoard();
        var canvas = GalleryKit.AddCanvas(camera, "UI");
        AddTop(canvas);
        AddTools(canvas);
    }

    static void AddBoard()
    {
        var root = new SceneObject("Board").Transform;
        root.LocalPosition = new Vector3(0, -12, 0);
        root.LocalScale = new Vector3(0.97f);
        BoardSurface.Add(board, root);
        // The 3.5 centres eight rows and columns: column 0 lies at -448, column 7 at 448, and row
        // 0 at 448 because y grows upwards. A table of another size needs another offset.
        for (var row = 0; row < board.Length; row++)
            for (var column = 0; column < board[row].Length; column++)
                if (PictureOf(board[row][column]) is { } picture)
                    AddPiece(picture, root, (column - 3.5f) * Cell, (3.5f - row) * Cell);
    }

    /// <summary>
    /// The parameter board is the root's transform and hides the table of the same name.
    /// </summary>
    static void AddPiece(string picture, Transform board, float x, float y)
    {
        var piece = GalleryKit.AddSprite(picture, x, y, 0, board);
        piece.SortingLayerName = "Objects";
        // As a child, the shadow follows its piece; the order of -1 in the shared layer draws it
        // beneath.
        var shadow = GalleryKit.AddSprite(ShadowOf(picture), 0, 0, 1, piece.Transform);
        (shadow.SortingLayerName, shadow.SortingOrder) = ("Objects", -1);
    }

    static string? PictureOf(char sign) => sign switch
    {
        's' => "Pieces/star",
        'c' => "Pieces/clover",
        'r' => "Pieces/heart",
        'd' => "Pieces/drop",
        'f' => "Pieces/flower",
        'b' => "Pieces/button",
        'V' => "Boosters/rocketVerticalGreen",
        'H' => "Boosters/rocketHorizontalViolet",
        'B' => "Boosters/bomb",
        'L' => "Boosters/lamp",
        _ => null,
    };

    /// <summary>Rockets of all colours share their shadows.</summary>
    static string ShadowOf(string picture) => picture switch
    {
        "Boosters/rocketVerticalGreen" => "Boosters/rocketVerticalShadow",
        "Boosters/rocketHorizontalViolet" => "Boosters/rocketHorizontalShadow",
        _ => picture + "Shadow",
    };

    static void AddTop(Canvas canvas)
    {
        canvas.AddFrame("Interface/panel", 1064, 288).At(0, 798);
        canvas.AddPicture("Interface/movesDisc").Sized(228, 228).At(-361, 800);
        AddNumber(canvas, "Moves", -361, 828, 30);
        AddNumber(canvas, "23", -361, 778, 72);
        AddGoal(canvas, "heart", "14", -121);
        AddGoal(canvas, "flower", "20", 120);
        AddGoal(canvas, "star", null, 361);
    }

    /// <summary>
    /// A null count marks a goal that is reached, which shows a tick instead of a number.
    /// </summary>
    static void AddGoal(Canvas canvas, string piece, string? count, float x)
    {
        canvas.AddFrame("Interface/goalSlot", 210, 172).At(x, 800);
        canvas.AddPicture($"Pieces/{piece}").Sized(122, 122).At(x, 804);
        if (count is null)
            canvas.AddPicture("Interface/tick").Sized(80, 80).At(x + 78, 736);
        else
            AddNumber(canvas, count, x + 72, 738, 56);
    }

    static void AddTools(Canvas canvas)
    {
        string[] tools = ["trowel", "hammer", "rollers"];
        for (var i = 0; i < 3; i++)
        {
            // The middle tool stands at 0 and the others 290 to either side.
            var x = (i - 1) * 290;
            canvas.AddFrame("Interface/panel", 256, 256).At(x, -745);
            canvas.AddPicture($"Tools/{tools[i]}").Sized(150, 150).At(x, -743);
            canvas.AddPicture("Interface/badge").Sized(108, 108).At(x + 94, -838);
            // The slice takes one digit as a string, so the tools show 2, 1 and 3.
            AddNumber(canvas, "213"[i..(i + 1)], x + 94, -835, 48);
        }
    }

    static void AddNumber(Canvas canvas, string text, float x, float y, float size) =>
        canvas.AddWhiteText("", size).Sized(300, 120).At(x, y).Text = text;
}
