/*
 * Collects what a figure's pen files declare and assembles it into a skeleton record. The
 * constructor feeds the expanded statements one by one to Read, which fills the dictionaries, the
 * rig and the motions. Names are looked up as they are read, so a binding has to precede the slots
 * that use it, and slots the covers and skins that name them. Meshes are left out until ToRecord,
 * which completes the parts of the first skin and the wanted ones.
 */
using Content.Pen;
using Engine.Formats;
using Modules.Story;
using SkiaSharp;

namespace Content.People;

/// <summary>A figure as its pen files describe it: bones, slots, skins with their pieces, and motions. Reading it paints nothing.</summary>
sealed class FigureSource
{
    public const string Folder = "art/People";

    /// <summary>What a slot shows unless a motion says otherwise.</summary>
    const string DefaultName = "default";

    /// <summary>
    /// Its binding and density are defaults, which a part can override with its options bind and
    /// density.
    /// </summary>
    sealed record Slot(SlotRecord Record, Binding Binding, float Density);

    /// <summary>An attachment, which still lacks its mesh if it has a piece.</summary>
    sealed record Part(AttachmentRecord Record, Piece? Piece = null, Binding? Binding = null);

    readonly Rig rig = new();
    readonly MotionReader motions;
    readonly Dictionary<string, Palette> palettes = [];
    readonly Dictionary<string, Binding> bindings = [];
    /// <summary>
    /// Insertion order is kept and becomes the order of slots in the skeleton record.
    /// </summary>
    readonly OrderedDictionary<string, Slot> slots = [];
    /// <summary>
    /// The skin declared first is the default one: ToRecord includes index 0 whatever isWanted
    /// says.
    /// </summary>
    readonly OrderedDictionary<string, List<Part>> skins = [];
    readonly Dictionary<string, string[]> coveredSlots = [];
    /// <summary>
    /// Applies to the pieces read after an atlas statement, until the next one.
    /// </summary>
    string atlas = "body";

    public FigureSource(string root, CharacterGender gender)
    {
        // Set before any statement is read, because ReadPart builds the paths of its pieces from
        // it.
        Path = CharacterFigure.SkeletonPath(gender);
        // The delegate looks into the live dictionary, so motions can show any slot that was
        // declared before them, though it is still empty here.
        motions = new MotionReader(rig, slots.ContainsKey);
        foreach (var statement in PenReader.Read(FileOf(root, gender)))
            Read(statement);
    }

    /// <summary>The resource path of the skeleton.</summary>
    public string Path { get; }

    public List<Piece> Pieces { get; } = [];

    public IEnumerable<string> SkinNames => skins.Keys;

    public IReadOnlyDictionary<string, Palette> Palettes => palettes;

    /// <summary>
    /// The namespace is spelled out because Path means this class's own property here.
    /// </summary>
    public static string FileOf(string root, CharacterGender gender) =>
        System.IO.Path.Combine(root, "art", CharacterFigure.SkeletonPath(gender) + ".pen");

    /// <summary>The skeleton with its default skin and the wanted ones, including the meshes of their pieces.</summary>
    public SkeletonRecord ToRecord(Func<string, bool> isWanted) => new()
    {
        path = Path,
        bones = rig.Bones,
        slots = [.. slots.Values.Select(slot => slot.Record)],
        animations = motions.Animations,
        mixEase = KeyEase.Smooth,
        skins = [.. skins.Where((skin, index) => index == 0 || isWanted(skin.Key)).AsParallel().AsOrdered()
            .Select(skin => new SkinRecord { name = skin.Key, attachments = skin.Value.ConvertAll(Complete) })],
    };

    /// <summary>
    /// Fills in the part's own record rather than a copy, so a mesh made once is reused by a later
    /// ToRecord. A part without a piece, or whose piece has empty bounds, gets neither sprite nor
    /// mesh here.
    /// </summary>
    static AttachmentRecord Complete(Part part)
    {
        if (part.Piece is { Bounds.IsEmpty: false } piece)
        {
            part.Record.sprite = piece.Path;
            // ReadPart gives every part it creates a binding, so it is present wherever there is a
            // piece.
            part.Record.mesh ??= part.Binding!.MeshOf(piece);
        }

        return part.Record;
    }

    void Read(Statement statement)
    {
        switch (statement.Command)
        {
            case "palette":
                palettes[statement.Argument(0)] = Palette.Read(statement);
                break;
            case "bone":
                rig.Add(statement);
                break;
            case "bind":
                bindings[statement.Argument(0)] = new Binding(statement, rig);
                break;
            case "slot":
                ReadSlot(statement);
                break;
            case "covers":
                // The key is the kind of skin, the text before the first slash of its name.
                // ReadSkin consults it at once, so covers must come before the skins of that kind.
                coveredSlots[statement.Argument(0)] = [.. statement.Arguments.Skip(1).Select(slot => KnownSlot(slot, statement))];
                break;
            case "motion":
                motions.Add(statement);
                break;
            case "atlas":
                atlas = statement.Argument(0);
                break;
            case "skin":
                ReadSkin(statement);
                break;
            default:
                throw statement.Mistake($"palette, bone, bind, slot, covers, motion, atlas or skin instead of '{statement.Command}'");
        }
    }

    void ReadSlot(Statement statement)
    {
        var binding = KnownBinding(statement.Argument(1), statement);
        // Without a tint the slot is white. An alpha in the tint is ignored, as the record's
        // fourth value is fixed at 1.
        if (!SKColor.TryParse(statement.Option("tint") ?? "#ffffff", out var tint))
            throw statement.Mistake("a colour as the tint");

        var record = new SlotRecord
        {
            name = statement.Argument(0),
            bone = binding.FirstBone,
            attachment = DefaultName,
            color = [tint.Red / 255f, tint.Green / 255f, tint.Blue / 255f, 1],
        };
        slots[record.name] = new Slot(record, binding, statement.Option("density", 1f));
    }

    void ReadSkin(Statement statement)
    {
        var name = statement.Argument(0);
        var parts = new List<Part>();
        // The list is registered while still empty, which rejects a repeated name early, and is
        // filled in place below.
        if (!skins.TryAdd(name, parts))
            throw statement.Mistake($"a unique name instead of '{name}'");

        foreach (var part in statement.Children)
            parts.AddRange(part.Command == "part" ? ReadPart(part, name) : throw part.Mistake($"'part' instead of '{part.Command}'"));

        // Empty attachments keep the plain first skin, or a garment put on earlier, from showing in the slots that this kind covers.
        foreach (var slot in coveredSlots.GetValueOrDefault(name.Split('/')[0], []))
            if (!parts.Exists(part => part.Record.slot == slot))
                parts.Add(new Part(new AttachmentRecord { slot = slot, name = DefaultName }));
    }

    /// <summary>One drawing can fill several slots: both sleeves.</summary>
    List<Part> ReadPart(Statement statement, string skin)
    {
        var first = slots[KnownSlot(statement.Argument(0), statement)];
        Piece? piece = null;
        // A part without lines beneath it has nothing to draw, but still yields attachments that
        // can carry hides or a pose.
        if (statement.Children.Count > 0)
        {
            // Numbers the pieces of a skin from 0, counted before the new one is added. The
            // closing slash keeps "coat" from counting the pieces of "coats".
            var path = $"{Path}/{skin}/{Pieces.Count(other => other.Path.StartsWith($"{Path}/{skin}/", StringComparison.Ordinal))}";
            piece = new Piece(path, atlas, statement.Option("density", first.Density), statement, palettes);
            Pieces.Add(piece);
        }

        // The slots share one piece, but each gets its own record and, unless bind= names one for
        // all, its own slot's binding. One sleeve drawing thus gets a separate mesh for each arm.
        return [.. statement.Arguments.Select(slot => new Part(AttachmentOf(statement, KnownSlot(slot, statement)), piece,
            statement.Option("bind") is { } binding ? KnownBinding(binding, statement) : slots[slot].Binding))];
    }

    /// <summary>
    /// Without hides= or pose= those fields stay null. A pose has to name a motion that was read
    /// earlier.
    /// </summary>
    AttachmentRecord AttachmentOf(Statement statement, string slot) => new()
    {
        slot = slot,
        name = statement.Option("as") ?? DefaultName,
        zone = Enum.TryParse<ColorZone>(statement.Option("zone") ?? nameof(ColorZone.None), ignoreCase: true, out var zone)
            ? (int)zone
            : throw statement.Mistake($"one of {string.Join(", ", Enum.GetNames<ColorZone>())} as the zone"),
        hides = statement.Option("hides")?.Split('+').Select(hidden => KnownSlot(hidden, statement)).ToArray(),
        pose = statement.Option("pose") is { } pose ? motions.Known(pose, statement) : null,
    };

    string KnownSlot(string name, Statement statement) => slots.ContainsKey(name) ? name : throw statement.Mistake($"a slot instead of '{name}'");

    Binding KnownBinding(string name, Statement statement) =>
        bindings.GetValueOrDefault(name) ?? throw statement.Mistake($"a binding instead of '{name}'");
}
