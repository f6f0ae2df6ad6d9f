/*
 * Builds small trees of components related by base class and interface, and checks what each kind
 * of search returns and in which order, then what Add does with required and single components.
 */
namespace Engine.Tests;

public class LookUpTest : GameTest
{
    interface IFloating;

    abstract class Vessel : Component, IFloating;

    [Single]
    sealed class Hull : Component;

    [Requires(typeof(Hull))]
    sealed class Ship : Vessel;

    sealed class Boat : Vessel;

    [Fact]
    public void ComponentsAreFoundByClassBaseAndInterfaceFromEverywhere()
    {
        var fleet = new SceneObject("fleet");
        var first = fleet.AddChild("first").Add<Ship>();
        var boat = first.Owner.AddChild("boat").Add<Boat>();
        var second = fleet.AddChild("second").Add<Ship>();
        var lost = new SceneObject("lost").Add<Boat>();
        second.Owner.SetActive(false);

        // Find looks at the object alone, and the fleet itself carries no vessel.
        Assert.Null(fleet.Find<IFloating>());
        Assert.Same(first, fleet.FindInChildren<Vessel>());
        Assert.Equal([first, boat], fleet.FindAllInChildren<IFloating>());
        Assert.Equal([first, boat, second], fleet.FindAllInChildren<IFloating>(withInactive: true));
        Assert.Same(boat, boat.Owner.FindInParents<IFloating>());
        Assert.Same(first, boat.Owner.FindInParents<Ship>());
        Assert.Equal([first, boat, lost], Scenes.FindAll<Vessel>());
        // The fleet's vessels hang below it, so the lost boat is the one match on a root.
        Assert.Same(lost, Scenes.Main.FindOnRoots<IFloating>());
        // An inactive object is skipped even when the search begins at it.
        Assert.Null(second.Owner.FindInChildren<Ship>());
    }

    [Fact]
    public void AddingBringsWhatIsRequiredAndTakesOnlyOneOfWhatIsSingle()
    {
        var ship = new SceneObject("ship");
        var first = ship.Add<Ship>();
        var second = ship.Add<Ship>();
        var hull = ship.Get<Hull>();
        // The hull comes before the ship that requires it, and the second ship makes do with the
        // hull already there.
        Assert.Equal([ship.Transform, hull, first, second], ship.Components);

        // A second single component is refused with a log entry, and the caller gets the existing
        // one.
        Assert.Same(hull, ship.Add<Hull>());
        Assert.Contains("Cannot add a second Hull to 'ship'", Assert.Single(log.Entries).Text);
        Assert.Contains("no Boat on 'ship'", Assert.Throws<InvalidOperationException>(() => ship.Get<Boat>()).Message);
    }
}
