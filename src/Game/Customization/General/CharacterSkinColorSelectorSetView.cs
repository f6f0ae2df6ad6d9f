using Engine;
using Engine.Interface;
using Modules.Story;
using Quenlith.Kit;

namespace Quenlith.Customization;

/// <summary>Swatches that colour the character's skin and hair. Each is named as its tone is.</summary>
public class CharacterSkinColorSelectorSetView : Component
{
    public List<Button> skinSwatches = [];
    public List<Button> hairSwatches = [];

    /// <summary>The rings around the chosen swatches.</summary>
    public Transform skinMark = null!;
    public Transform hairMark = null!;

    CustomizationController? customizationController;

    BaseCharacter? Character => customizationController?.Character;

    public void Initialize(CustomizationController controller)
    {
        customizationController = controller;
        foreach (var swatch in skinSwatches)
            swatch.Clicked += () => ChooseSkin(swatch.Owner.Name);
        foreach (var swatch in hairSwatches)
            swatch.Clicked += () => ChooseHair(swatch.Owner.Name);
    }

    protected override void OnEnabled() => MarkChosen();

    void ChooseSkin(string name)
    {
        var tone = SkinTones.All.First(tone => tone.name == name);
        Character?.SkinColors = Character.CharacterData?.gender == CharacterGender.Male ? tone.BareLipped() : tone;
        AudioManager.PlayIfNamed(Sounds.Switch);
        MarkChosen();
    }

    void ChooseHair(string name)
    {
        Character?.HairColors = HairTones.All.First(tone => tone.name == name);
        AudioManager.PlayIfNamed(Sounds.Switch);
        MarkChosen();
    }

    void MarkChosen()
    {
        Mark(skinMark, skinSwatches, Character?.SkinColors.name);
        Mark(hairMark, hairSwatches, Character?.HairColors.name);
    }

    static void Mark(Transform mark, List<Button> swatches, string? name)
    {
        var chosen = swatches.Find(swatch => swatch.Owner.Name == name);
        mark.Owner.SetActive(chosen is not null);
        if (chosen is not null)
            mark.Rect().AnchoredPosition = chosen.Rect().AnchoredPosition;
    }
}
