using Modules.Story;

namespace Quenlith.Customization;

/// <summary>The look of one gender button.</summary>
public class GenderVisualElementSettings : SelectorVisualElementSettings<CharacterGender>;
