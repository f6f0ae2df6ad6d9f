using Modules.Match3;

namespace Quenlith.Tutorial;

/// <summary>The cells with layers of some kinds, on themselves or on their content.</summary>
public class ProtectionHighlighter : BaseHighliter
{
    public List<ProtectionType> protectionTypesForHighlite = [];

    /// <summary>When empty, layers of any colour or none count.</summary>
    public List<ObjectColor> protectionColorsForHighlite = [];

    public override IEnumerable<Cell> GetCells() =>
        PartCells.Where(cell => protectionTypesForHighlite.Exists(type => Fits(cell.GetProtection(type) ?? cell.Content?.GetProtection(type))));

    bool Fits(Protection? layer) =>
        layer is not null && (protectionColorsForHighlite.Count == 0 || layer.HaveColor && protectionColorsForHighlite.Contains(layer.Color));
}
