/*
 * Follows copies of one template through cloning, return and reuse, and checks which object comes
 * back, where it hangs and which callbacks it heard. The constructor registers and loads the
 * template; Clone and ReturnToPool then do the work, with a pool and its manager appearing on
 * demand unless a test places them itself. Steps matter where destruction or a change of parent is
 * checked.
 */
using Engine;
using Modules.Pools;
using static Modules.Pools.ObjectPoolHelper;

namespace Core.Tests.Pools;

public class PoolsTest : GameTest
{
    readonly SceneObject template;

    public PoolsTest()
    {
        // The notes are static and would otherwise carry over from the test before.
        PooledWitness.notes.Clear();
        Resources.Register("cell", () =>
        {
            var cell = new SceneObject("Cell");
            cell.Add<PooledWitness>();
            cell.AddChild("Child").Add<PooledWitness>();
            cell.AddChild("Off").Add<PooledWitness>();
            // Child 1 is "Off". Being inactive, its witness hears nothing, which is why its name
            // is missing from the expected notes.
            cell.Transform.Children[1].Owner.SetActive(false);
            return cell;
        });
        template = Resources.Load<SceneObject>("cell")!;
    }

    [Fact]
    public void ACopyComesBackFromThePoolThatWasMadeForIt()
    {
        var copy = Clone(template, preAction: _ => PooledWitness.notes.Add("action"));
        // The action runs before the callbacks. Children hear of creation and return, but pop and
        // push go to the root object alone.
        Assert.Equal(["action", "Cell.create", "Child.create", "Cell.pop"], PooledWitness.notes);
        PooledWitness.notes.Clear();

        ReturnToPool(copy);
        Assert.Equal(["Cell.return", "Child.return", "Cell.push"], PooledWitness.notes);
        // A second return must not put the copy into the pool twice: below, one Clone gets it and
        // the next gets another object.
        ReturnToPool(copy);
        Assert.Equal(("Cell", false, -1000f, "PoolObjectsRoot"),
            (copy.Name, copy.IsActiveSelf, copy.Transform.Position.Z, copy.Transform.Parent!.Owner.Name));

        Assert.Same(copy, Clone(template));
        Assert.NotSame(copy, Clone(template));
        Step();
        ReturnToPool(copy);
        Assert.Equal(("CellPool", "PoolManager"), (copy.Transform.Parent!.Owner.Name, copy.Transform.Parent.Parent!.Owner.Name));
    }

    [Fact]
    public void WithoutAPoolCopiesAreMadeAndDestroyed()
    {
        // No pool may be created here, so the return destroys the copy, and the manager isn't
        // created either.
        var copy = Clone(template, autocreatepool: false);
        ReturnToPool(copy);
        Step();

        Assert.False(copy.IsAlive());
        Assert.Empty(PooledWitness.notes);
        Assert.False(PoolManager.HasFoundInstance);
    }

    [Fact]
    public void PoolsPlacedBelowTheManagerAreUsed()
    {
        var root = new SceneObject("Pools");
        // The root is inactive until the pools and the manager are in place, so the manager finds
        // them all when it starts.
        root.SetActive(false);
        root.AddChild("empty").Add<ObjectPool>();
        var pool = root.AddChild("cells").Add<ObjectPool>(pool => (pool.template, pool.preInstantiateCount) = (template, 2));
        root.AddChild("more").Add<ObjectPool>(pool => pool.template = template);
        root.Add<PoolManager>();
        root.SetActive(true);
        Step();

        Assert.Equal(["Missing template in pool : empty", "Duplicate : Cell"], log.Texts(LogLevel.Error));
        Assert.Equal(2, pool.GetObjectsCount());
        // Of the two prepared copies, this Clone takes one and the next line the other. Pop then
        // has nothing left, and a further Clone makes a copy without a parent.
        Assert.Equal(pool.Transform, Clone(template).Transform.Parent);
        Clone(template).Destroy();
        Assert.Null(pool.Pop());
        Assert.Null(Clone(template).Transform.Parent);
    }

    [Fact]
    public void WhatWaitsInAPoolOutlivesTheSceneThatMadeIt()
    {
        Scenes.Register("level", () => new SceneObject("level"), isHome: true);
        var load = Scenes.Load("level");
        Step();
        var (returned, forgotten) = (Clone(template), Clone(template));
        ReturnToPool(returned);
        var destroyed = Clone(template);
        // This is the same object under a second name, so it has been taken and returned twice
        // before its scene is unloaded.
        Assert.Same(returned, destroyed);
        ReturnToPool(destroyed);
        Scenes.Unload(load.Scene!);
        Step(2);

        Assert.Same(returned, Clone(template));
        Assert.False(forgotten.IsAlive());
        ReturnToPool(returned);
        // An object destroyed while it waits in the pool must not be handed out again.
        returned.Destroy();
        Assert.NotSame(returned, Clone(template));
    }

    [Fact]
    public void AnObjectWithoutAPoolBecomesATemplateItself()
    {
        var info = new SceneObject("live").Add<PoolableObjectInfo>();

        // Asking for the pool creates one with the object itself as template, and copies made from
        // it share that pool.
        Assert.Same(info.Owner, info.GetPool().template);
        Assert.Same(info.GetPool(), PoolManager.Instance.FindPool(info.Owner));
        var copy = Clone(info.Owner);
        Assert.Same(info.GetPool(), copy.Get<PoolableObjectInfo>().GetPool());
        PoolManager.Instance.RemoveObjectPool(info.GetPool());
        Assert.Null(PoolManager.Instance.FindPool(info.Owner));
    }
}
