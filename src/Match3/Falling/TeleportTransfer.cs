using System.Numerics;
using Modules.Match3.Data;
using Modules.Match3.Sounds;

namespace Modules.Match3;

/// <summary>Sends objects through teleports: the object itself comes out of the exit while a copy of it sinks into the entry.</summary>
sealed class TeleportTransfer(Board board, FallManager manager)
{
    /// <summary>Moves the entry cell's object to the exit, once its step into the entry cell is over.</summary>
    public void TeleportObject(Teleport entry)
    {
        var traveller = entry.DependentCell!.Content!;
        if (traveller.FallModule is { IsActive: true, IsFinished: false })
            return;

        var copy = CopyObject(traveller, entry.DependentCell);
        Emerge(traveller, entry.PairTeleport!);
        Sink(copy, entry);
    }

    /// <summary>Gives an object that has come out to the exit's cell, and removes the copies that have sunk in.</summary>
    public void ClearTeleportableObject(Teleport entry)
    {
        var exitCell = entry.PairTeleport!.DependentCell!;
        if (exitCell.Content is { } emerged && emerged.Transform.Parent != exitCell.Transform && !emerged.IsBigObject
            && emerged.FallModule is not { IsActive: true, IsFinished: false })
        {
            emerged.Transform.SetParent(exitCell.Transform);
            emerged.Transform.LocalPosition = BoardObject.DefaultPosition;
        }

        var copies = entry.TeleportableObjects;
        for (var i = copies.Count - 1; i >= 0; i--)
        {
            if (!copies[i].FallModule.IsFinished)
                continue;

            Discard(copies[i]);
            copies.RemoveAt(i);
        }
    }

    static void PlaySound(SoundsLibrary.SfxType sound) => Match3LevelsManager.Host.PlayAudioClip(sound, false);

    /// <summary>A visual copy that belongs to no cell.</summary>
    BoardObject CopyObject(BoardObject original, Cell cell)
    {
        var data = new BoardObjectData(original.ObjectType, original.Color, original.Health)
        {
            externalData = original.ExternalData,
            Protections =
            [
                .. original.Protections.Select(layer => new ProtectionData { ProtectionType = layer.ProtectionType, Health = layer.Health, Color = layer.Color }),
            ],
        };
        var copy = board.ObjectsPool.SpawnOn(cell, data, null, false, false);
        copy.Id = original.Id;
        copy.UseModule.Enabled = original.UseModule.Enabled;
        copy.UseModule.IsColorBallTarget = original.UseModule.IsColorBallTarget;
        return copy;
    }

    void Emerge(BoardObject traveller, Teleport exit)
    {
        exit.DependentCell!.Content = traveller;
        traveller.FallModule.Enabled = true;
        traveller.FallModule.Combo = 0;
        StartStep(traveller, exit, Cell.Size);
        PlaySound(SoundsLibrary.SfxType.TeleportOut);
    }

    void Sink(BoardObject copy, Teleport entry)
    {
        entry.TeleportableObjects.Add(copy);
        StartStep(copy, entry, -Cell.Size);
        PlaySound(SoundsLibrary.SfxType.TeleportIn);
    }

    /// <summary>Lets the object fall to the teleport's pass point from one cell away, along the axis that points at its edge.</summary>
    void StartStep(BoardObject boardObject, Teleport teleport, float startOffset)
    {
        boardObject.Transform.SetParent(teleport.TeleportPointTransform);
        boardObject.Transform.LocalPosition = BoardObject.DefaultPosition + new Vector3(0, startOffset, 0);
        boardObject.Transform.LocalScale = BoardObject.DefaultScale;
        teleport.PlayPortalShineEffect();
        manager.EnableFall(boardObject.FallModule, isFallingContinued: false, isDiagonalFalling: false);
    }

    /// <summary>A copy is only visual: neither its removal nor that of its layers may count for a goal.</summary>
    void Discard(BoardObject copy)
    {
        copy.Transform.Rotation = Quaternion.Identity;
        board.ObjectsPool.Discard(copy);
    }
}
