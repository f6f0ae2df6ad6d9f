/*
 * Follows objects from creation to destruction through the notes of their hooks, then does the
 * same for a copy made from a registered template. Created and enabled are heard inside Add,
 * started in the next step, and the last hooks in the step after Destroy. For the copy, Pilot
 * records in its created hook what it can see at that moment.
 */
using System.Numerics;

namespace Engine.Tests;

public class LifeCycleTest : WitnessTest
{
    [Fact]
    public void CreatedAndEnabledRunInsideTheCallAndStartedBeforeTheFirstFrame()
    {
        var ship = new SceneObject("ship");
        ship.Add<Witness>();
        Assert.Equal("ship.created ship.enabled", Notes());

        Step();
        Assert.Equal("ship.started ship.frame", Notes());

        // Off and on again gives disabled and enabled at once, but started is not repeated.
        ship.SetActive(false);
        ship.SetActive(true);
        Step();
        Assert.Equal("ship.disabled ship.enabled ship.frame", Notes());

        ship.Destroy();
        Assert.True(ship.IsAlive() && ship.IsMarked());
        Assert.Equal("", Notes());
        Step();
        Assert.Equal("ship.frame ship.disabled ship.destroyed", Notes());
        Assert.False(ship.IsAlive());
    }

    [Fact]
    public void WhatWasNeverActiveHearsNothing()
    {
        var ship = new SceneObject("ship");
        ship.SetActive(false);
        ship.Add<Witness>();
        Step();
        ship.Destroy();
        Step();
        Assert.Equal("", Notes());
    }

    [Fact]
    public void ACopyWakesWhenAllItsPartsHoldTheirValues()
    {
        Resources.Register("ship", () =>
        {
            var template = new SceneObject("ship");
            var mast = template.AddChild("mast");
            var pilot = template.Add<Pilot>();
            pilot.mast = mast.Transform;
            pilot.cargo.Add("tea");
            mast.Transform.LocalPosition = new Vector3(0, 7, 0);
            mast.Add<Witness>().label = "lookout";
            return template;
        });
        var template = Resources.Load<Pilot>("ship")!;
        // The template is loaded but must stay asleep: neither loading nor a step wakes its
        // Witness.
        Step();
        Assert.Equal("", Notes());

        var copy = template.Instantiate(position: new Vector3(3, 0, 0));

        Assert.Equal("lookout.created lookout.enabled", Notes());
        Assert.Equal("mast at 3, 7 with tea", copy.seen);
        // A reference into the copied tree must lead to the copy's own mast, and the list must be
        // a new one, or changes to the copy would reach the template.
        Assert.NotSame(template.mast, copy.mast);
        Assert.NotSame(template.cargo, copy.cargo);
        Assert.Null(Scenes.FindObject("mast")!.Transform.Parent!.Parent);
    }

    sealed class Pilot : Component
    {
        public Transform mast = null!;
        public List<string> cargo = [];
        public string seen = "";

        /// <summary>
        /// Reads its child's world position and the list, so it shows whether position and parts
        /// were in place before waking: 3 comes from the copy's position, 7 from the mast's local
        /// one.
        /// </summary>
        protected override void OnCreated() =>
            seen = $"{mast.Owner.Name} at {mast.Position.X}, {mast.Position.Y} with {cargo[0]}";
    }
}
