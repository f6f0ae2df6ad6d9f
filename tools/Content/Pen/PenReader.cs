/*
 * Turns a pen file into a tree of statements in which variables, includes, loops and calls are
 * already resolved. Parse builds the raw tree from indentation, and Expand walks it in file order,
 * replacing a statement by none, one or several others. Scopes chain outwards to hold variables,
 * while definitions are shared by the whole reader. Order therefore matters: a let or define has
 * to be reached before the lines that use it.
 */
using System.Text.RegularExpressions;

namespace Content.Pen;

/// <summary>Reads a pen file into statements, and resolves include, let, each, and define with its calls. See art/People/README.md.</summary>
sealed partial class PenReader
{
    /// <summary>
    /// Blocks, calls and includes each deepen the scope, so a definition or file that contains
    /// itself ends in a reported mistake instead of endless recursion.
    /// </summary>
    const int MaxNesting = 64;

    /// <summary>The variables in scope and, inside a definition, the lines beneath its call.</summary>
    sealed record Scope(Scope? Outer, List<Statement>? Body = null)
    {
        public Dictionary<string, string> Values { get; } = [];

        public int Depth { get; } = (Outer?.Depth ?? 0) + 1;

        public string? Find(string name) => Values.GetValueOrDefault(name) ?? Outer?.Find(name);

        /// <summary>
        /// A call without children still has an empty list as its body, which stops the search from
        /// reaching the body of an outer call.
        /// </summary>
        public List<Statement>? FindBody() => Body ?? Outer?.FindBody();
    }

    /// <summary>
    /// Kept as written, with variables unresolved, so that every call fills in its own values. A
    /// later definition of the same name replaces the earlier one.
    /// </summary>
    readonly Dictionary<string, Statement> definitions = [];

    public static List<Statement> Read(string file) => new PenReader().Expand(Parse(file), new Scope(null));

    static List<Statement> Parse(string file)
    {
        var top = new List<Statement>();
        // The entry at indent -1 is never popped, so there is always a parent. After lines at
        // indents 0, 2 and 4, another at 2 pops the 4 and the 2 and joins the children of the 0.
        var open = new Stack<(int Indent, List<Statement> Children)>([(-1, top)]);
        var lines = File.ReadAllLines(file);
        for (var i = 0; i < lines.Length; i++)
        {
            var number = i + 1;
            var words = WordsOf(lines[i]);
            var indent = lines[i].Length - lines[i].TrimStart().Length;
            while (i + 1 < lines.Length && WordsOf(lines[i + 1]) is ["+", .. var continuation])
            {
                words = [.. words, .. continuation];
                i++;
            }

            // Skipped before the stack is touched, so that a blank or comment line does not close
            // a block.
            if (words.Length == 0)
                continue;

            while (open.Peek().Indent >= indent)
                open.Pop();
            var statement = new Statement(file, number, words, []);
            open.Peek().Children.Add(statement);
            open.Push((indent, statement.Children));
        }

        return top;
    }

    static string[] WordsOf(string line) => line.Split("//")[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);

    List<Statement> Expand(List<Statement> statements, Scope scope) => [.. statements.SelectMany(statement => Expand(statement, scope))];

    List<Statement> Expand(Statement written, Scope scope)
    {
        if (scope.Depth > MaxNesting)
            throw written.Mistake("no definition or file that contains itself");
        if (written.Command == "define")
        {
            definitions[written.Argument(0)] = written;
            return [];
        }

        var statement = new Statement(written.File, written.Line, Substitute(written, scope), written.Children);
        switch (statement.Command)
        {
            case "let":
                scope.Values[statement.Argument(0)] = string.Join(' ', statement.Words.Skip(2));
                return [];
            case "include":
                return Include(statement, scope);
            case "each":
                return [.. statement.Words.Skip(2).SelectMany(value =>
                    Expand(statement.Children, new Scope(scope) { Values = { [statement.Argument(0)] = value } }))];
            case "body":
                return scope.FindBody() ?? throw statement.Mistake("'body' only inside a definition");
        }

        // Children are expanded before the call, in the caller's scope, so a body sees the
        // caller's variables and not the definition's parameters.
        var children = Expand(statement.Children, new Scope(scope));
        return definitions.TryGetValue(statement.Command, out var definition)
            ? Call(definition, statement, new Scope(scope, children))
            : [statement with { Children = children }];
    }

    List<Statement> Include(Statement statement, Scope scope)
    {
        var file = Path.Combine(Path.GetDirectoryName(statement.File)!, statement.Argument(0));
        if (!File.Exists(file))
            throw statement.Mistake($"a file instead of '{statement.Argument(0)}'");

        var inner = new Scope(scope);
        var statements = Expand(Parse(file), inner);
        // Hands the file's top-level variables to the includer; those set in its nested blocks are
        // gone by now.
        foreach (var (name, value) in inner.Values)
            scope.Values[name] = value;
        return statements;
    }

    /// <summary>Parameters take the call's words in order, or by name where they have a default; what is left over is $rest.</summary>
    List<Statement> Call(Statement definition, Statement call, Scope scope)
    {
        // After "define leaf at size=4", the call "leaf 10,20 a b size=6" sets at to 10,20, size
        // to 6 and rest to "a b". Options never reach $rest.
        var words = new Queue<string>(call.Words.Skip(1).Where(word => !word.Contains('=')));
        foreach (var parameter in definition.Words.Skip(2))
            if (parameter.Split('=') is [var name, var defaultValue])
                scope.Values[name] = call.Option(name) ?? defaultValue;
            else
                scope.Values[parameter] = words.TryDequeue(out var word) ? word : throw call.Mistake($"a value for '{parameter}'");
        scope.Values["rest"] = string.Join(' ', words);
        return Expand(definition.Children, scope);
    }

    /// <summary>
    /// A replaced word is split again, so a value "1 2" becomes two words and an empty $rest
    /// becomes none.
    /// </summary>
    static string[] Substitute(Statement statement, Scope scope) =>
    [
        .. statement.Words.SelectMany(word => !word.Contains('$') ? [word] : WordsOf(Variable().Replace(word,
            match => scope.Find(match.Groups[1].Value) ?? throw statement.Mistake($"a known name instead of '{match.Value}'")))),
    ];

    [GeneratedRegex(@"\$([A-Za-z]+)")]
    private static partial Regex Variable();
}
