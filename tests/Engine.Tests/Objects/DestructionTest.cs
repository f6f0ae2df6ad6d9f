/*
 * Checks what happens between Destroy, which marks an object, and the end of the next step, when
 * its last hooks run and it dies. Witness components write each hook into the notes as
 * "name.hook", and their actions let a hook move, make or destroy other objects midway. The order
 * the tests rest on is parent before child, with the disabled hooks of a tree ahead of its
 * destroyed hooks. Notes() empties what it returns, so a bare call discards the notes so far.
 */
using System.Numerics;

namespace Engine.Tests;

public class DestructionTest : WitnessTest
{
    readonly SceneObject ship = new("ship");

    [Fact]
    public void TheMarkedAnswerUntilTheEndOfTheFrameAndTheDeadKeepTheirLastValues()
    {
        var mast = ship.AddChild("mast").Add<Witness>();
        mast.Transform.LocalPosition = new Vector3(0, 7, 0);
        var hash = mast.GetHashCode();
        ship.Destroy();
        // The second call must change nothing: the notes below hold a single mast.destroyed.
        ship.Destroy();
        ship.Transform.Position = new Vector3(3, 0, 0);
        Assert.True(mast.IsAlive() && mast.IsMarked());
        Assert.Same(mast, mast.Owner.Find<Witness>());
        // A search through the scenes passes over marked objects, while a search on the owner
        // itself still finds them.
        Assert.Null(Scenes.FindFirst<Witness>());

        Notes();
        Step();
        Assert.Equal("mast.started mast.frame mast.disabled mast.destroyed", Notes());
        Assert.False(mast.IsAlive() || mast.Owner.IsAlive() || mast.Owner.IsActiveInHierarchy);

        // From here on the objects are dead, and none of these calls may have an effect. The mast
        // stays at 3, 7: 3 from the ship's last move and 7 from its own local position.
        ship.Transform.Position = Vector3.Zero;
        mast.Enabled = false;
        mast.Owner.SetActive(true);
        mast.Transform.SetParent(null);
        mast.Owner.Add<Witness>();
        mast.Owner.Destroy();
        Step();
        Assert.Equal("", Notes());
        Assert.Equal(new Vector3(3, 7, 0), mast.Transform.Position);
        Assert.Equal(new Vector3(3, 0, 0), ship.Transform.LocalPosition);
        Assert.Equal(hash, mast.GetHashCode());
        Assert.DoesNotContain(mast.Owner, Scenes.Main.Roots);
    }

    [Fact]
    public void TheTestOfLifeTakesEverything()
    {
        object? none = null;
        // The tests of life can be called on null, which counts as dead and marked; an object with
        // no life of its own, such as a string, counts as alive.
        Assert.False(none.IsAlive());
        Assert.True(none.IsMarked());
        Assert.True("text".IsAlive());
        Assert.False("text".IsMarked());
    }

    /// <summary>A trail that its rocket leaves behind, whichever of the last hooks does it.</summary>
    [Theory]
    [InlineData("ship", "disabled")]
    [InlineData("ship", "destroyed")]
    [InlineData("mate", "destroyed")]
    public void AChildMovedOutByALastHookLivesOn(string mover, string hook)
    {
        var mate = ship.AddChild("mate");
        var boat = ship.AddChild("boat");
        // This hook must not run while the ship dies, since the boat has left by then. It runs at
        // the boat's own end, where moving out no longer saves it.
        boat.Add<Witness>(witness => witness.actions["destroyed"] = _ => boat.Transform.SetParent(null));
        (mover == "ship" ? ship : mate).Add<Witness>().actions[hook] = _ => boat.Transform.SetParent(null);
        ship.Destroy();
        Step();
        Assert.True(boat.IsAlive() && boat.IsActiveInHierarchy);
        Assert.False(ship.IsAlive());

        Notes();
        boat.Destroy();
        Step();
        Assert.Equal("boat.frame boat.disabled boat.destroyed", Notes());
        Assert.False(boat.IsAlive());
        Assert.Empty(Scenes.Main.Roots);
    }

    [Fact]
    public void LastHooksMayMakeAndDestroyWhatTheyLike()
    {
        var captain = ship.Add<Witness>();
        // Switching the ship on again in its own disabled hook comes to nothing; it ends inactive.
        captain.actions["disabled"] = _ => ship.SetActive(true);
        captain.actions["destroyed"] = _ =>
        {
            // A child added to a dying object is dead from the start: it writes no notes, yet it
            // stands among the children beside the boat.
            ship.AddChild("late").Add<Witness>();
            new SceneObject("wreck").Add<Witness>().Owner.Destroy();
        };
        var boat = ship.AddChild("boat");
        boat.Add<Witness>().actions["destroyed"] = _ => boat.Transform.SetParent(null);
        Step();
        ship.Destroy();
        Notes();
        Step(2);

        Assert.Equal("ship.frame boat.frame ship.disabled boat.disabled ship.destroyed "
            + "wreck.created wreck.enabled boat.destroyed wreck.disabled wreck.destroyed", Notes());
        Assert.Empty(Scenes.Main.Roots);
        Assert.Equal([false, false], ship.Transform.Children.Select(child => child.IsAlive()));
        Assert.False(ship.IsActiveInHierarchy);
    }

    [Fact]
    public void WhatLastHooksHangBelowTheShipGoesDownWithItUnlessItIsTooLate()
    {
        var boat = ship.AddChild("boat");
        var (early, late) = (new SceneObject("early"), new SceneObject("late"));
        early.Add<Witness>();
        // The ship's destroyed hook runs before the boat's, so the early one joins a tree that is
        // still going down and is disabled and destroyed with it.
        ship.Add<Witness>().actions["destroyed"] = _ => early.Transform.SetParent(boat.Transform);
        // By now the ship's own destroyed hook is through, so the late one is not taken along and
        // lives on.
        boat.Add<Witness>().actions["destroyed"] = _ => late.Transform.SetParent(ship.Transform);
        Step();
        ship.Destroy();
        Notes();
        Step();

        Assert.EndsWith("ship.destroyed early.disabled boat.destroyed early.destroyed", Notes());
        Assert.True(late.IsAlive() && late.IsActiveInHierarchy);
    }

    [Fact]
    public void ADestroyedComponentMakesRoomAtOnceAndTakesItsRoutinesAlong()
    {
        // Never ends by itself, so a routine that stops running was stopped from outside.
        static IEnumerator<Wait> Endless()
        {
            while (true)
                yield return Wait.ForFrame;
        }

        var old = ship.Add<Witness>();
        var other = ship.Add<Witness>();
        var (lost, kept) = (old.StartRoutine(Endless()), other.StartRoutine(Endless()));
        old.Destroy();
        var fresh = ship.Add<Witness>();
        // The marked component is passed over in searches at once, though it stays active with its
        // routine until the end of the step.
        Assert.Same(other, ship.Find<Witness>());
        Assert.Equal([other, fresh], ship.FindAll<Witness>());
        Assert.True(old.IsActive && lost.IsRunning);

        Step();
        Assert.False(old.IsAlive() || lost.IsRunning);
        Assert.True(kept.IsRunning);
        Assert.Equal([ship.Transform, other, fresh], ship.Components);
    }
}
