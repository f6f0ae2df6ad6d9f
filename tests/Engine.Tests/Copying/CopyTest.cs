/*
 * Checks what Instantiate and an asset's Copy duplicate, share or leave out. References into the
 * copied tree must lead to the copied counterparts, references out of it stay as they are, and
 * containers and plain records are duplicated. Hold, Chest and Trunk carry fields of many kinds
 * for this, and Witness components leave notes when they wake. Notes() hands over the notes
 * gathered so far and empties them, so a call whose result is ignored clears what the setup has
 * left behind.
 */
using System.Numerics;

namespace Engine.Tests;

public class CopyTest : WitnessTest
{
    [Fact]
    public void ACopyOfALiveObjectShowsWhatChangedSinceItWasBuilt()
    {
        var harbour = new SceneObject("harbour").Transform;
        var ship = new SceneObject("ship", harbour);
        var hold = ship.Add<Hold>();
        ship.AddChild("anchor");
        var mast = ship.AddChild("mast");
        // The mast lies inside the tree that is copied and the harbour outside it, so the first
        // reference must be redirected and the second kept.
        hold.mast = mast;
        hold.harbour = harbour;
        hold.Emptied += () => notes.Add("emptied");
        // Delegates stand in a field, in a tuple and behind an event. The copy loses all three,
        // yet keeps the 3 beside the one in the tuple.
        hold.answer = (() => notes.Add("answer"), 3);
        hold.call = hold.answer.Call;
        hold.Count();

        ship.Name = "renamed";
        ship.Layer = 7;
        ship.Transform.LocalPosition = new Vector3(1, 2, 3);
        // This destroys the anchor, the first child. No step follows before the copy is made, so
        // copying itself has to pass over what is already destroyed.
        ship.Transform.Children[0].Owner.Destroy();
        ship.Add<Witness>().Destroy();
        // The witness is switched off and its parent put to sleep before its first wake-up, so it
        // has left no note by the time of the copy.
        mast.AddChild("flag").Add<Witness>().Enabled = false;
        mast.SetActive(false);
        hold.cargo["tea"] = 5;
        Notes();
        // Instantiate on a component copies its whole object with the children and returns the
        // counterpart of that component, here placed below the harbour.
        var copy = hold.Instantiate(harbour);

        Assert.Equal(("renamed", 7, harbour), (copy.Owner.Name, copy.Owner.Layer, copy.Transform.Parent));
        Assert.Equal(new Vector3(1, 2, 3), copy.Transform.LocalPosition);
        Assert.Equal(["mast"], copy.Transform.Children.Select(child => child.Owner.Name));
        Assert.Equal((copy.Transform.Children[0].Owner, harbour), (copy.mast, copy.harbour));
        Assert.Equal(5, copy.cargo["tea"]);
        // Emptying the copy's dictionary must leave the tea in the source, which proves that the
        // two do not share one.
        copy.cargo.Clear();
        Assert.Single(hold.cargo);

        // The count has a private setter and is not carried over: the source counted once, the
        // copy starts at 0.
        Assert.Equal((1, 0), (hold.Counted, copy.Counted));
        // Raising the event on the copy must not reach the handler of the source, or "emptied"
        // would turn up in the notes read at the end.
        copy.Empty();
        Assert.Equal((null, (null, 3)), (copy.call, copy.answer));
        Assert.False(copy.mast!.IsActiveSelf || copy.Owner.FindInChildren<Witness>(withInactive: true)!.Enabled);
        // Waking the mast creates the flag's witness but does not enable it, because its
        // switched-off state was copied. Hence "created" without "enabled".
        copy.mast.SetActive(true);
        Assert.Equal("flag.created", Notes());
    }

    /// <summary>
    /// What a registered factory builds is a template: its components neither wake nor run routines
    /// nor show up in scene searches, until a copy is made outside the factory.
    /// </summary>
    [Fact]
    public void ATemplateMayHoldOthersAndSleepsWithThem()
    {
        Resources.Register("sailor", () =>
        {
            var sailor = new SceneObject("sailor");
            sailor.Add<Witness>().StartRoutine(Report());
            return sailor;
        });
        Resources.Register("ship", () =>
        {
            var ship = new SceneObject("ship");
            var hold = ship.Add<Hold>();
            var sailor = Resources.Load<SceneObject>("sailor")!;
            hold.spare = sailor;
            // The mast is a copy within the ship, while spare refers to a separate template.
            // Copying the ship later replaces the first and keeps the second.
            hold.mast = sailor.Instantiate(ship.Transform);
            // A copy made without a parent inside a factory must sleep as well, otherwise it would
            // be found in the scene or leave notes.
            sailor.Instantiate();
            return ship;
        });

        var template = Resources.Load<Hold>("ship")!;
        // Switching a part of the template off and on is the usual way to wake it, and must have
        // no such effect here.
        template.mast!.SetActive(false);
        template.mast.SetActive(true);
        Step(2);
        Assert.Equal("", Notes());
        Assert.Empty(Scenes.FindAll<Component>(withInactive: true));

        var copy = template.Instantiate();
        Assert.Equal("sailor.created sailor.enabled", Notes());
        Assert.Same(copy.Transform.Children[0].Owner, copy.mast);
        Assert.Same(template.spare, copy.spare);
        // The spare is still a template after the ship was copied, so a copy of it below the
        // living ship wakes and gives the same two notes again.
        copy.spare!.Instantiate(copy.Transform);
        Assert.Equal("sailor.created sailor.enabled", Notes());
        Assert.Single(template.Transform.Children);
    }

    [Fact]
    public void RecordsAreDuplicatedAsTheyHangTogether()
    {
        var node = new Node { text = "a", place = new Vector2(1, 2) };
        // The node refers to itself and is listed twice below. Copying has to remember what it has
        // already duplicated, or it would never end or would split one node into several.
        node.next = node;
        var source = new SceneObject("source").Add<Chest>();
        source.nodes = [node, node, new Leaf { text = "b", size = 3 }];
        source.grid = new[,] { { node, null }, { null, source.nodes[2] } };
        // The key is the component itself, so the copied dictionary has to be filled under the new
        // key for a lookup by the copy to succeed.
        source.owners = new Dictionary<Component, SceneObject> { [source] = source.Owner };
        source.slot = (source, [1, 2]);

        var copy = source.Instantiate();

        var twin = copy.nodes[0];
        Assert.NotSame(node, twin);
        Assert.Equal((node.text, node.place), (twin.text, twin.place));
        // Node has no equality of its own, so this compares identity: the loop and the double
        // entry both lead to the one twin.
        Assert.Equal([twin, twin], [twin.next, copy.nodes[1]]);
        Assert.Equal(3, Assert.IsType<Leaf>(copy.nodes[2]).size);
        // Cast walks a two-dimensional array row by row, which gives the corners in the order
        // [0,0], [0,1], [1,0], [1,1].
        Assert.Equal([twin, null, null, copy.nodes[2]], copy.grid.Cast<Node?>());
        Assert.Equal(copy.Owner, copy.owners[copy]);
        Assert.Same(copy, copy.slot.Item1);
        Assert.NotSame(source.slot.Item2, copy.slot.Item2);
    }

    [Fact]
    public void ASettingsAssetCanBeChangedInACopy()
    {
        var shared = new Rules { Name = "rules", moves = { 3 }, next = new Rules() };
        var own = shared.Copy();
        own.moves.Add(4);

        Assert.Equal([3], shared.moves);
        // The list of moves is duplicated, but a reference to another asset still leads to the
        // same asset.
        Assert.Equal(("rules", shared.next), (own.Name, own.next));
    }

    [Fact]
    public void ACopyBelowSomethingDeadIsDeadToo()
    {
        var grave = new SceneObject("grave");
        var template = new SceneObject("template");
        template.Add<Witness>();
        grave.Destroy();
        Step();
        Notes();

        var copy = template.Instantiate(grave.Transform);
        Step();
        // The copy would bear the same name, so a "template.created" would betray its waking. The
        // one note comes from the living template's frame.
        Assert.Equal("template.frame", Notes());
        Assert.False(copy.IsAlive());
    }

    IEnumerator<Wait> Report()
    {
        // An iterator's body does not start before its first MoveNext, so this note appears as
        // soon as the routine is run at all.
        notes.Add("never");
        yield return Wait.ForFrame;
    }

    sealed class Hold : Component
    {
        public SceneObject? mast;
        public SceneObject? spare;
        public Transform? harbour;
        public Dictionary<string, int> cargo = [];
        public Action? call;
        public (Action? Call, int Number) answer;

        public event Action? Emptied;

        public int Counted { get; private set; }

        public void Count() => Counted++;

        public void Empty() => Emptied?.Invoke();
    }

    sealed class Chest : Component
    {
        public List<Node> nodes = [];
        public Node?[,] grid = new Node?[0, 0];
        public Dictionary<Component, SceneObject> owners = [];
        public (Component?, int[]) slot;
    }

    class Node
    {
        public string text = "";
        public Vector2 place;
        public Node? next;
    }

    sealed class Leaf : Node
    {
        public int size;
    }

    sealed class Rules : Asset
    {
        public List<int> moves = [];
        public Rules? next;
    }

    [Fact]
    public void NothingChangeableIsSharedWithTheTemplate()
    {
        var template = new SceneObject("trunk").Add<Trunk>();
        template.label = new Tag(template, [1]);
        template.queue.Enqueue([2]);
        template.chain.AddLast(template);
        // A stack lists its newest entry first, so 1 and 2 read as [2, 1]. Refilling a copy in
        // that order would turn it round.
        template.pile.Push(1);
        template.pile.Push(2);
        template.maybe = ([3], 4);

        var copy = template.Instantiate();

        Assert.Same(copy, copy.label!.Holder);
        Assert.Same(copy, copy.chain.Single());
        Assert.Equal([2, 1], copy.pile);
        List<int>[] originals = [template.label.Marks, template.queue.Peek(), template.maybe.Value.Items];
        List<int>[] copies = [copy.label.Marks, copy.queue.Peek(), copy.maybe!.Value.Items];
        // Lists are compared by content here and by identity in the next line: equal marks, but
        // separate lists.
        Assert.Equal(originals, copies);
        Assert.All(originals.Zip(copies), pair => Assert.NotSame(pair.First, pair.Second));

        // A sorted set is refused with the type and field named in the message. The copy above
        // succeeded because the field was still null.
        template.sorted = [];
        Assert.Contains("Trunk.sorted", Assert.Throws<NotSupportedException>(() => template.Instantiate()).Message);
    }

    [Fact]
    public void AChildOfADestroyedParentNeverComesToLife()
    {
        var parent = new SceneObject("parent");
        parent.Destroy();
        Step();
        // The child is inactive at once, but counts as dead only after the next step.
        var child = parent.AddChild("child");
        Assert.False(child.IsActiveInHierarchy);
        Step();
        Assert.False(child.IsAlive());
    }

    sealed record Tag(Trunk Holder, List<int> Marks);

    sealed class Trunk : Component
    {
        public Tag? label;
        public Queue<List<int>> queue = [];
        public LinkedList<Trunk> chain = [];
        public Stack<int> pile = [];
        public (List<int> Items, int Count)? maybe;
        public SortedSet<int>? sorted;
    }
}
