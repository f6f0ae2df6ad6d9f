/*
 * Checks when hooks run, using Witness components whose actions switch, make or throw from inside
 * a hook. A hook's note is written even if its action throws, so the notes give the full order of
 * calls. Add runs its callback first, then the created hook, then the enabled one if both the
 * object and the component are switched on. The started hook waits for the next step, where the
 * fixed step and the frame hook follow it.
 */
using Engine.Platform;
using Engine.Tweens;

namespace Engine.Tests;

/// <summary>What hooks may do to their own objects, and what happens when they fail.</summary>
public class HooksTest : WitnessTest
{
    readonly SceneObject ship = new("ship");

    [Fact]
    public void AComponentIsEnabledOnlyWhenItsValuesAreSetAndItsCreationIsThrough()
    {
        // The callback runs ahead of the created hook, which is why the first note already bears
        // the label "mate". All the switching here and in the created hook must lead to one
        // enabled hook, after "ready".
        ship.Add<Witness>(witness =>
        {
            witness.Enabled = false;
            witness.Enabled = true;
            witness.label = "mate";
            witness.actions["created"] = self =>
            {
                self.Enabled = true;
                ship.SetActive(false);
                ship.SetActive(true);
                notes.Add("ready");
            };
        });

        Assert.Equal("mate.created ready mate.enabled", Notes());

        var shy = new SceneObject("shy");
        // An object that switches itself off while being created is not enabled until it is
        // switched on again.
        shy.Add<Witness>(witness => witness.actions["created"] = _ => shy.SetActive(false));
        Assert.Equal("shy.created", Notes());
        shy.SetActive(true);
        Assert.Equal("shy.enabled", Notes());
    }

    [Fact]
    public void EnabledAndDisabledFollowBothSwitchesOncePerChange()
    {
        var deck = ship.AddChild("deck");
        var witness = deck.Add<Witness>();
        // The hook turns its own component off, so switching ship and deck on again below is not
        // enough to enable it.
        witness.actions["disabled"] = self => self.Enabled = false;
        Notes();

        ship.SetActive(false);
        deck.SetActive(false);
        Assert.Equal("deck.disabled", Notes());
        Assert.False(witness.Enabled);

        ship.SetActive(true);
        deck.SetActive(true);
        Assert.Equal("", Notes());
        deck.SetActive(false);
        // The component's switch is on again but the deck is off, so nothing is heard until the
        // deck follows.
        witness.Enabled = true;
        Assert.Equal("", Notes());
        deck.SetActive(true);
        Assert.Equal("deck.enabled", Notes());
    }

    [Fact]
    public void SiblingsAreFoundBeforeTheirOwnHookWhichKeepsItsTurn()
    {
        // With the ship off, no hook runs while the tree is built; switching it on then wakes the
        // whole tree in one go.
        ship.SetActive(false);
        ship.Add<Witness>(captain => captain.actions["created"] = _ =>
        {
            var mate = ship.FindInChildren<Sailor>()!;
            notes.Add($"{mate.Owner.Name}:{mate.IsActive}");
            // The sailor is already active for others although its created hook has yet to run.
            // Turned off here, it still gets that hook in its turn, but no enabled hook.
            mate.Enabled = false;
        });
        ship.AddChild("deck").Add<Witness>();
        ship.AddChild("cabin").Add<Sailor>();

        ship.SetActive(true);

        Assert.Equal("ship.created cabin:True ship.enabled deck.created deck.enabled cabin.created", Notes());
    }

    [Fact]
    public void WhatIsMadeInAFrameStartsInTheNextOne()
    {
        ship.Add<Witness>().actions["frame"] = self =>
        {
            // Clearing the actions while one of them runs keeps it to a single boat, as the frame
            // hook comes again in the next step.
            self.actions.Clear();
            new SceneObject("boat").Add<Witness>();
        };
        ship.Add<Shipyard>();
        Notes();
        Step();
        Assert.Equal("ship.started raft.created raft.enabled ship.frame boat.created boat.enabled", Notes());
        Step();
        Assert.Equal("raft.started boat.started ship.frame raft.frame boat.frame", Notes());
    }

    [Theory]
    [InlineData("created", "OnCreated of Witness on 'ship'")]
    [InlineData("enabled", "OnEnabled of Witness on 'ship'")]
    [InlineData("started", "OnStarted of Witness on 'ship'")]
    [InlineData("frame", "OnFrame of Witness on 'ship'")]
    [InlineData("disabled", "OnDisabled of Witness on 'ship'")]
    [InlineData("destroyed", "OnDestroyed of Witness on 'ship'")]
    public void AFailingHookIsToldByNameAndStopsNothingElse(string hook, string entry)
    {
        ship.Add<Witness>(witness => witness.actions[hook] = _ => throw new InvalidOperationException("no"));
        var boat = new SceneObject("boat").Add<Witness>();
        Step();
        ship.Destroy();
        boat.Owner.Destroy();
        Step();

        // The frame hook fails in both steps and is told twice, hence Distinct.
        Assert.Equal([$"{entry}: no"], log.Texts(LogLevel.Error).Distinct());
        Assert.Equal("ship.created ship.enabled boat.created boat.enabled ship.started boat.started ship.frame boat.frame "
            + "ship.frame boat.frame ship.disabled ship.destroyed boat.disabled boat.destroyed", Notes());
    }

    [Fact]
    public void AFailureAnywhereElseInAFrameIsToldAndStopsNothingElse()
    {
        static void Fail() => throw new InvalidOperationException("no");
        static IEnumerator<Wait> Failing()
        {
            // Waits once, so that the failure comes when the routine is resumed and not at its
            // start.
            yield return Wait.ForFrame;
            Fail();
        }

        var witness = ship.Add<Witness>();
        MainThread.Post(Fail);
        witness.StartRoutine(Failing());
        witness.StartRoutine(Until(() => throw new InvalidOperationException("no")));
        new Sequence().Call(Fail);
        Tween.Run(1, _ => Fail());
        Scenes.Register("broken", Fail);
        Scenes.Load("broken").WhenDone += Fail;
        Notes();
        Step();
        Step();

        Assert.Equal("ship.started ship.frame ship.frame", Notes());
        // One entry for each cause: the posted call, the two routines, the sequence, the tween,
        // the scene's builder and the WhenDone handler. The tween lasts beyond both steps, so it
        // must not be told again after its first failure.
        Assert.Equal(7, log.Texts(LogLevel.Error).Length);
    }

    static IEnumerator<Wait> Until(Func<bool> condition)
    {
        yield return Wait.Until(condition);
    }

    /// <summary>
    /// A class of its own lets the search for a Sailor pass over the plain Witness on the ship and
    /// the deck.
    /// </summary>
    sealed class Sailor : Witness;

    /// <summary>Builds one raft between the started and the frame hooks.</summary>
    sealed class Shipyard : Component
    {
        protected override void OnFixedStep(float deltaTime)
        {
            new SceneObject("raft").Add<Witness>();
            // Turning itself off ends the fixed steps after the first, so one raft is built.
            Enabled = false;
        }
    }
}
