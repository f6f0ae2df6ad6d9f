/*
 * Registers a builder for each template of a scene object, and for each kind a collection that
 * links template names to those builders. Register only records callbacks; a template is put
 * together when its callback runs. AddFactories gives a scene one factory per kind, each with its
 * collection. The Fill methods work from the template's name, so a name given to Register must be
 * one that the matching method can resolve.
 */
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Particles;
using Engine.Storage;
using Engine.Text;
using Modules.Assets;

namespace Modules.Story;

/// <summary>Builds the templates of all kinds of scene objects, their collections, and the factories that use them.</summary>
public static class StoryTemplates
{
    const string Folder = "StoryTemplates";

    static readonly Color outlineColor = new(0.35f, 0.1f, 0.26f);

    /// <summary>Gives a scene one factory for each kind.</summary>
    public static void AddFactories(SceneObject parent)
    {
        AddFactory<CharacterFactory, BaseCharacter>(parent, CharacterTemplateCollection.Instance);
        AddFactory<SpriteObjectFactory, SpriteObject>(parent, SpriteObjectTemplateCollection.Instance);
        AddFactory<ParticleSystemObjectFactory, ParticleSystemObject>(parent, ParticleSystemObjectTemplateCollection.Instance);
        AddFactory<TextObjectFactory, TextObject>(parent, TextObjectTemplateCollection.Instance);
        AddFactory<AnimatedObjectFactory, AnimatedObject>(parent, AnimatedObjectTemplateCollection.Instance);
    }

    /// <summary>Every packed effect and every packed puppet's skeleton becomes a template of its name.</summary>
    [ResourceRegistration]
    internal static void Register()
    {
        // StoryCharacter.Create asks for these same enum names, and FillCharacter parses them
        // back.
        Register<CharacterTemplateCollection, BaseCharacter>(Enum.GetNames<CharacterGender>(), FillCharacter);
        Register<SpriteObjectTemplateCollection, SpriteObject>([SpriteObject.TemplateName], FillSprite);
        Register<TextObjectTemplateCollection, TextObject>([TextObject.TemplateName], FillText);
        // The names come from the folders, so an effect or puppet placed directly in one becomes a
        // template without a change here.
        Register<ParticleSystemObjectTemplateCollection, ParticleSystemObject>(NamesIn(StoryFolders.Effects), FillEffect);
        Register<AnimatedObjectTemplateCollection, AnimatedObject>(NamesIn(StoryFolders.Puppets), FillPuppet);
    }

    static void Register<TCollection, TProduct>(IEnumerable<string> names, Action<SceneObject> fill)
        where TCollection : AssetLinkTemplateCollection<TProduct>, new()
        where TProduct : class
    {
        var links = new Dictionary<string, AssetLinkWrapper>();
        foreach (var name in names)
        {
            // The product's type is part of the path, so an effect and a puppet of the same name
            // do not collide.
            var path = $"{Folder}/{typeof(TProduct).Name}/{name}";
            links[name] = new AssetLinkWrapper { link = AssetLink.ToResource(path) };
            Resources.Register(path, () =>
            {
                // The object must bear the template's name, from which the Fill methods for
                // characters, effects and puppets find their gender or asset.
                var template = new SceneObject(name);
                fill(template);
                return template;
            });
        }

        // Registered once the loop has gathered the links, under the collection's full type name.
        Resources.Register(typeof(TCollection).FullName!, () => new TCollection { templates = links });
    }

    /// <summary>The names directly in a folder, without those in subfolders, which hold the parts of skeletons.</summary>
    static IEnumerable<string> NamesIn(string folder) =>
        Resources.PathsIn(folder).Select(path => path[(folder.Length + 1)..]).Where(name => !name.Contains('/'));

    /// <summary>
    /// Puts the factory on a child of its own, named after the factory's type.
    /// </summary>
    static void AddFactory<TFactory, TProduct>(SceneObject parent, FactoryTemplateCollection<TProduct> templates)
        where TFactory : Factory<TProduct>, new()
        where TProduct : class =>
        parent.AddChild(typeof(TFactory).Name).Add<TFactory>(factory => factory.templateCollection = templates);

    static void FillCharacter(SceneObject template)
    {
        // Enum.Parse throws if the template's name is not a gender.
        var skeleton = CharacterFigure.AddTo(template, Enum.Parse<CharacterGender>(template.Name));
        template.Add<StoryCharacter>().skeletonAnimation = skeleton;
    }

    static void FillSprite(SceneObject template)
    {
        var sprite = template.Add<SpriteObject>();
        sprite.spriteContentCollection = new SpriteContentCollection();
        sprite.spriteRenderer = template.Add<SpriteRenderer>();
        // The scroll speed is no part of this material: SpriteObjectController sets it in the
        // renderer's own values.
        sprite.spriteRenderer.Material = new Material("Scrolling");
    }

    static void FillText(SceneObject template)
    {
        // Places the label among the objects of the scene and not on the screen.
        template.Add<Canvas>().IsInWorld = true;
        var label = template.AddChild("label").Add<Label>();
        // A text must not take the taps meant for what lies behind it.
        label.catchesTouches = false;
        label.Font = Font.Named(StoryLayout.Font);
        // Widths are fractions of the font size, so 0.07 at size 100 is 7 units. Each text copies
        // this style when it is created, and its controller takes the outline and shadow from that
        // copy as starting values.
        label.Style = new TextStyle { Outline = 0.07f, OutlineColor = outlineColor, ShadowColor = outlineColor.WithAlpha(0.4f) };
        template.Add<TextObject>().textRenderer = label;
    }

    static void FillEffect(SceneObject template)
    {
        var system = template.Add<ParticleSystem>();
        // The file exists because the template's name was listed from this same folder.
        var description = Resources.Load<TextAsset>($"{StoryFolders.Effects}/{template.Name}")!;
        StoredText.Read<ParticleEffectData>(description.Text).ApplyTo(system);
        template.Add<ParticleSystemObject>().particleSystem = system;
    }

    static void FillPuppet(SceneObject template)
    {
        var skeleton = template.Add<SkeletonAnimator>();
        skeleton.Data = Resources.Load<SkeletonData>($"{StoryFolders.Puppets}/{template.Name}");
        template.Add<AnimatedObject>().skeletonAnimation = skeleton;
    }
}
