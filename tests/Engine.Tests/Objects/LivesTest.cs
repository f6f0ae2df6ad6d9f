/*
 * Plays random games and checks that every component's hooks came in a legal order. Each frame
 * does one random act and one step, then checks the trees of all loaded scenes. Each Being adds a
 * letter to its life for every hook and may act again from inside it, so changes nest within
 * changes. Quitting ends the game, after which each life must match the pattern. World holds the
 * list of beings, the random source and the nesting depth.
 */
using System.Text.RegularExpressions;

namespace Engine.Tests;

/// <summary>Hundreds of objects whose hooks make, move, switch and destroy others by chance.</summary>
public partial class LivesTest : GameTest
{
    const int Games = 500;
    /// <summary>
    /// From this many living beings on, the draw in Act leaves out the cases that make new ones.
    /// </summary>
    const int Most = 60;

    static readonly Static<World> world = new(() => new World());

    [Fact]
    public void EveryLifeIsInOrderWhateverHooksDo()
    {
        for (var seed = 0; seed < Games; seed++)
        {
            // Must come before the seed and the registrations, since it drops static state.
            StaticState.Reset();
            // The choices of a game, those inside hooks included, draw from this one source, so a
            // failing seed can be played again.
            world.Value.random = new Random(seed);
            Resources.Register("being", () => Make(null, 0));
            Scenes.Register("place", () => Make(null, 0));
            for (var frame = 0; frame < 30; frame++)
            {
                Act();
                Step();
                foreach (var scene in Scenes.Loaded)
                    CheckTree(scene);
            }

            GameLoop.Quit();
            // "cesffdefdx" passes: created, enabled, started, two frames, off, on for one frame,
            // off, destroyed. "cefdx" fails, having a frame without a start. An empty life passes
            // too, for a being that never woke.
            Assert.All(world.Value.beings, being => Assert.Matches(Life(), being.life));
            Assert.All(world.Value.beings, being => Assert.False(being.IsActive));
            Assert.Empty(log.Texts(LogLevel.Error));
        }
    }

    /// <summary>Created, enabled and disabled by turns, started before the first frame, no frame while disabled, destroyed.</summary>
    [GeneratedRegex("^(c(ed)*(e(sf*)?d(ef*d)*)?x)?$")]
    private static partial Regex Life();

    static void CheckTree(Scene scene)
    {
        foreach (var root in scene.Roots)
            Check(root, null);

        void Check(SceneObject one, Transform? parent)
        {
            Assert.True(one.IsAlive());
            Assert.Equal((parent, scene), (one.Transform.Parent, one.Scene));
            // An object is active if its own switch is on and its parent, if any, is active.
            Assert.Equal(one.IsActiveSelf && (parent?.Owner.IsActiveInHierarchy ?? true), one.IsActiveInHierarchy);
            foreach (var child in one.Transform.Children)
                Check(child.Owner, one.Transform);
        }
    }

    static SceneObject Make(Transform? parent, int depth)
    {
        var made = new SceneObject("being", parent);
        made.Add<Being>();
        // Up to two children at each of two levels, so one call makes seven objects at most. The
        // count is drawn once, before the loop.
        for (var left = depth < 2 ? world.Value.random.Next(3) : 0; left > 0; left--)
            Make(made.Transform, depth + 1);
        return made;
    }

    static void Act()
    {
        var (random, beings) = (world.Value.random, world.Value.beings);
        // The list keeps every being ever constructed, dead ones too, so the living are picked out
        // anew for each act.
        var living = beings.FindAll(being => being.IsAlive() && being.Owner.Scene.IsLoaded);
        // Too few are left to choose from, and with none the draw below would fail, so a new
        // family is made instead.
        if (living.Count < 5)
        {
            Make(null, 0);
            return;
        }

        var (one, other) = (living[random.Next(living.Count)], living[random.Next(living.Count)]);
        switch (random.Next(living.Count < Most ? 13 : 9))
        {
            case 0: one.Owner.Destroy(); break;
            case 1: one.Destroy(); break;
            case 2 or 3: one.Owner.SetActive(!one.Owner.IsActiveSelf); break;
            case 4: one.Enabled = !one.Enabled; break;
            // Hanging an object below its own descendant would close a circle. If the guard
            // refuses, no other case fits and the act does nothing.
            case 5 when !other.Transform.IsDescendantOf(one.Transform): one.Transform.SetParent(other.Transform); break;
            case 6: one.Transform.SetParent(null); break;
            case 7: one.Owner.MakePersistent(); break;
            case 8 when one.Owner.Scene != Scenes.Main: Scenes.Unload(one.Owner.Scene); break;
            case 9: one.Owner.Add<Being>(); break;
            case 10: one.Owner.Instantiate(random.Next(2) == 0 ? other.Transform : null); break;
            case 11: Resources.Load<Being>("being")?.Instantiate(other.Transform); break;
            case 12: Scenes.Load("place"); break;
        }
    }

    sealed class World
    {
        internal readonly List<Being> beings = [];
        internal Random random = new(0);
        internal int depth;
    }

    sealed class Being : Component
    {
        internal string life = "";

        public Being() => world.Value.beings.Add(this);

        protected override void OnCreated() => Live('c');

        protected override void OnEnabled() => Live('e');

        protected override void OnStarted() => Live('s');

        protected override void OnFrame(float deltaTime) => Live('f');

        protected override void OnDisabled() => Live('d');

        protected override void OnDestroyed() => Live('x');

        void Live(char hook)
        {
            // Written before acting, so that hooks set off by the act add their letters after this
            // one.
            life += hook;
            var now = world.Value;
            // About one hook in three acts, and at most four deep; without the limit hooks could
            // set each other off without end.
            if (now.depth > 3 || now.random.Next(3) > 0)
                return;

            now.depth++;
            Act();
            now.depth--;
        }
    }
}
