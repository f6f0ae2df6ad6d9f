/*
 * Exercises the extension methods for scene objects, scenes and transforms on a chain of three
 * objects. The constructor builds Root, Child and Grandchild, and xUnit makes a new instance for
 * each test, so no test sees another's components. Tests add what they need to the chain, call a
 * helper on one level and check the effect on the others. Where a result depends on time or on a
 * delayed destruction, Step has to run before the check.
 */
using System.Numerics;
using Core.Tests.Pools;
using Engine;
using Engine.Animation;
using Engine.Drawing;
using Engine.Interface;
using Engine.Particles;
using Modules.SceneObjects;

namespace Core.Tests.SceneObjects;

public class SceneObjectsTest : GameTest
{
    readonly SceneObject root;
    readonly SceneObject child;
    readonly SceneObject grandchild;

    public SceneObjectsTest()
    {
        root = new SceneObject("Root");
        child = root.AddChild("Child");
        grandchild = child.AddChild("Grandchild");
    }

    [Fact]
    public void ComponentsAreFoundUpAndDownTheHierarchy()
    {
        var top = root.Add<PooledWitness>();
        var middle = child.Add<PooledWitness>();
        // A second witness on the same object; the downward search returns just the first one of
        // an object, so this one must be missing from the list.
        child.Add<PooledWitness>();
        var bottom = grandchild.Add<PooledWitness>();
        var list = new List<PooledWitness>();
        root.FindComponentsInChildren(ref list);

        Assert.Equal([top, middle, bottom], list);
        Assert.Same(middle, grandchild.GetComponentOnlyInParent<PooledWitness>());
        // An inactive parent is passed over, so the search goes on from Child to Root.
        child.SetActive(false);
        Assert.Same(top, grandchild.GetComponentOnlyInParent<PooledWitness>());
        // This search starts above the object it is called on, hence null here although Root holds
        // a witness itself. FindComponentInParent starts at the object.
        Assert.Null(root.GetComponentOnlyInParent<PooledWitness>());
        Assert.Same(bottom, grandchild.FindComponentInParent<PooledWitness>());

        PooledWitness? required = null;
        Assert.Same(bottom, grandchild.GetRequiredComponent(ref required));
        // No holder exists yet, so the first request adds one; the second must return that same
        // one, which the count below confirms.
        BoneHolder? added = null;
        Assert.Same(root.GetRequiredComponent(ref added), root.GetRequiredComponent(ref added));
        Assert.Single(root.FindAll<BoneHolder>());
    }

    public class BoneHolder : Component;

    [Fact]
    public void ScenesAreSearchedOnTheirRootsOrThroughout()
    {
        var hidden = grandchild.Add<PooledWitness>();
        // Only the roots are looked at here, and the witness sits two levels down.
        // GetRootComponent also searches below the roots.
        Assert.Null(Scenes.Main.GetObjectInScene<PooledWitness>());
        root.SetActive(false);
        Assert.Same(hidden, Scenes.Main.GetRootComponent<PooledWitness>());
        var shown = new SceneObject("last").AddChild("below").Add<PooledWitness>();
        // An inactive witness is returned while there is no other, but gives way to an active one.
        Assert.Same(shown, Scenes.Main.GetRootComponent<PooledWitness>());
        Assert.Null(new Scene("absent").GetRootComponent<PooledWitness>());
    }

    [Fact]
    public void TransformsAreResetAndMeasuredInTheWorld()
    {
        Assert.Equal("/Root/Child", child.Transform.FullTransformName());
        Assert.Equal("", ((Transform?)null).FullTransformName());

        root.Transform.LocalScale = new Vector3(2, 4, 1);
        root.Transform.LocalPosition = new Vector3(5, 5, 5);
        // Position and scale are reset in world terms: the parent's offset of 5 and its scale of 2
        // by 4 must be undone by the child's local values.
        child.Transform.GlobalReset(3);
        Assert.Equal(new Vector3(0, 0, 3), child.Transform.Position);
        Assert.Equal(Vector3.One, child.Transform.WorldScale);
        child.Transform.SetGlobalPositionX(7);
        Assert.Equal(new Vector3(7, 0, 3), child.Transform.Position);

        // With a parent scale of 0 no local scale can give a world scale of 1. The result must
        // then be huge but finite, while x is still solved as 1 / 2 = 0.5.
        root.Transform.LocalScale = new Vector3(2, 0, 1);
        child.Transform.SetGlobalScale(Vector3.One);
        Assert.True(float.IsFinite(child.Transform.LocalScale.Y) && child.Transform.LocalScale.Y > 1e37f);
        Assert.Equal(0.5f, child.Transform.LocalScale.X);
    }

    [Fact]
    public void LayersAndRectanglesAreSetForAWholeHierarchy()
    {
        var sprite = grandchild.Add<SpriteRenderer>();
        var canvas = child.Add<Canvas>();
        sprite.SortingOrder = 5;
        // Without an order argument the layer changes and each renderer keeps its order, so the 5
        // survives. The call with 201 overwrites the order as well.
        root.SetSortingLayerRecursively(SortingLayers.IdOf("UI"));
        Assert.Equal(("UI", 5, "UI"), (sprite.SortingLayerName, sprite.SortingOrder, canvas.SortingLayerName));
        root.SetSortingLayerRecursively(0, 201);
        Assert.Equal((201, 201), (sprite.SortingOrder, canvas.SortingOrder));

        var rect = grandchild.Add<RectTransform>();
        grandchild.Transform.FillParent();
        Assert.Equal(child.Get<RectTransform>().Size, rect.Size);
    }

    [Fact]
    public void ParticlesAndClipsOfAHierarchyStartAndStopTogether()
    {
        var sparks = child.Add<ParticleSystem>();
        sparks.playsWhenEnabled = false;
        sparks.rate = 60;
        sparks.loops = true;
        var player = grandchild.Add<ClipPlayer>();
        player.clip = new AnimationClip("slide", loops: true).Add("", "position.x", AnimationCurve.Linear(0, 0, 1, 60));

        // Six frames of 1/60 s at double speed make 0.2 s of effect time: 60 particles a second
        // give 12, and a curve rising by 60 a second reaches 12.
        root.PlayFX();
        root.SpeedFX(2);
        Step(6);
        Assert.Equal((12, 12f), (sparks.LiveCount, MathF.Round(grandchild.Transform.LocalPosition.X)));

        // Without cleanup emission ends but the particles already alive remain, so the count stays
        // at 12.
        root.StopFX(cleanup: false);
        Step(6);
        Assert.Equal((12, false), (sparks.LiveCount, player.IsPlaying));

        // A reset empties the system and rewinds the clip, and the effects can then run on; the
        // later stop with cleanup also removes the living particles.
        root.ResetFX();
        Assert.Equal((0, 0f), (sparks.LiveCount, player.Time));
        Step(6);
        root.StopFX(cleanup: true);
        Assert.Equal((0, false), (sparks.LiveCount, sparks.IsEmitting));

        // Applies the clip's first pose, x = 0, and leaves the player stopped.
        root.ResetAnimationToStart();
        Assert.Equal((0f, false), (grandchild.Transform.LocalPosition.X, player.IsPlaying));
    }

    [Fact]
    public void WhatWasDestroyedIsNull()
    {
        root.SafeDestroy();
        // Destruction takes hold in the next step, so until then the object doesn't count as null.
        Assert.False(root.IsNull());
        Step();
        Assert.True(root.IsNull());
        Assert.True(((object?)null).IsNull());
        Assert.False("text".IsNull());
    }
}
