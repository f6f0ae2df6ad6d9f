namespace Modules.Match3.Blueprints;

/// <summary>The rules that hold for one board object, looked up again only when its kind or health changes.</summary>
public sealed class ObjectBlueprintAccessor
{
    ObjectType type;
    int hp = -1;

    public ObjectBlueprint? Blueprint { get; private set; }

    public ObjectProperties? Properties { get; private set; }

    public ObjectProperties? Update(ObjectType type, int hp)
    {
        if (type != this.type || Blueprint is null)
        {
            this.hp = -1;
            this.type = type;
            Blueprint = Library.Blueprints?[type];
        }

        if (hp == this.hp && Properties is not null)
            return Properties;

        this.hp = hp;
        return Properties = Blueprint?[hp];
    }
}
