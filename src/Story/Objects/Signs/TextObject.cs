/*
 * Shows a scene text in a label, driven by a controller that each Initialize builds anew. While
 * enabled, it listens for language changes and has the controller write Data again, so a record
 * must be stored in Data to survive such a change.
 */
using Engine;
using Engine.Text;

namespace Modules.Story;

/// <summary>A text that stands in the scene, such as a sign or a title. It follows the story language.</summary>
public class TextObject : StoryObject<TextObject, SceneTextObjectData, StateTextObjectData>
{
    public const string TemplateName = "TextObject";

    public Label textRenderer = null!;

    public Label TextRenderer => textRenderer;

    public TextObjectController Controller { get; private set; } = null!;

    protected override TextObjectController Driver => Controller;

    public static TextObject Create(Transform parent, SceneTextObjectData sceneData) => Create(TemplateName, parent, sceneData);

    public override void Initialize(SceneTextObjectData sceneData)
    {
        base.Initialize(sceneData);
        // The new controller reads outline and shadow from the label's style, so the style must
        // exist by now.
        Controller = new TextObjectController(this);
    }

    /// <summary>
    /// Each object needs its own copy, because the controller writes into the style.
    /// </summary>
    protected override void OnCreated() => textRenderer.Style = textRenderer.Style?.Copy() ?? new TextStyle();

    protected override void OnEnabled() => StoryLocalizationManager.CurrentLanguageChanged += OnLanguageChanged;

    protected override void OnDisabled() => StoryLocalizationManager.CurrentLanguageChanged -= OnLanguageChanged;

    void OnLanguageChanged(Language language) => Controller.UpdateData(Data);
}
