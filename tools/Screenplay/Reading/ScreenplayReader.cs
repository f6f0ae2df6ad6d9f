namespace Screenplay;

/// <summary>Reads one screenplay from top to bottom, handing each kind of line to the reader for it.</summary>
sealed class ScreenplayReader
{
    readonly StoryDraft draft;
    readonly SpeechReader speech;
    readonly DirectionReader directions;
    readonly ChoiceReader choices;

    internal ScreenplayReader(string file, StoryAssets assets)
    {
        draft = new StoryDraft(new CompiledStory(file), assets);
        speech = new SpeechReader(draft);
        directions = new DirectionReader(draft);
        choices = new ChoiceReader(draft, ReadBlocks);
    }

    internal CompiledStory Read(string text)
    {
        ReadBlocks(Block.Parse(text));
        draft.Finish();
        return draft.Story;
    }

    void ReadBlocks(List<Block> blocks)
    {
        for (var i = 0; i < blocks.Count;)
        {
            var run = RunAt(blocks, i);
            draft.Read(run[0], () => Read(run));
            i += run.Count;
        }
    }

    /// <summary>The blocks that are read as one: the answers of a choice, the ways of a fork, or a wardrobe's slots and exits.</summary>
    static List<Block> RunAt(List<Block> blocks, int start)
    {
        var signs = blocks[start].Text[0] switch
        {
            '*' => "*",
            '?' => "?",
            '+' => "+*",
            _ => "",
        };
        return [blocks[start], .. blocks.Skip(start + 1).TakeWhile(block => signs.Contains(block.Text[0]))];
    }

    void Read(List<Block> run)
    {
        switch (run[0].Text[0])
        {
            case '*':
                choices.ReadAnswers(run);
                break;
            case '?':
                choices.ReadFork(run);
                break;
            case '+':
                choices.ReadWardrobe(run);
                break;
            default:
                draft.Read(run[0], () => ReadLine(run[0]));
                ReadBlocks(run[0].Children);
                break;
        }
    }

    void ReadLine(Block block)
    {
        var text = block.Text;
        if (text.StartsWith("==", StringComparison.Ordinal))
            ReadScene(block.Body);
        else if (text.StartsWith("->", StringComparison.Ordinal))
            draft.Jump(text[2..].Trim());
        else if (text.StartsWith("--", StringComparison.Ordinal))
            draft.BeginSection(block.Body);
        else if (text[0] == '=')
            draft.Translate(block.Body);
        else if (text[0] == '!')
            choices.ReadNotice(block.Body);
        else if (text[0] == '[')
            directions.Read(text);
        else if (draft.HasScene)
            speech.Read(text);
        else
            ReadHeading(new Words(text));
    }

    void ReadScene(string heading)
    {
        var words = new Words(heading.Replace("(", " ").Replace(")", " "));
        var name = words.Take("the scene's name");
        var isRecap = words.Accept("recap");
        draft.BeginScene(name, isRecap, isSkippable: isRecap || words.Accept("skippable"));
        words.End();
    }

    void ReadHeading(Words words)
    {
        if (words.Accept("heroine"))
            draft.Heroine = draft.TakeRole(words);
        else if (words.Accept("voice"))
            draft.Voices.Add(words.TakeRest());
        else if (words.Accept("after"))
            draft.Story.Predecessor = (words.Take("a story's name"), draft.Line);
        else
            throw words.Expected("'heroine', 'voice', 'after' or a first scene such as '== shop'");
        words.End();
    }
}
