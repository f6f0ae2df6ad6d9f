using System.Text.RegularExpressions;
using Modules.Story;

namespace Screenplay;

/// <summary>Reads where a story branches: answers, forks by a recalled choice, and wardrobes.</summary>
sealed partial class ChoiceReader(StoryDraft draft, Action<List<Block>> readBlocks)
{
    /// <summary>The answer whose lines are being read; a notice belongs to it.</summary>
    List<AnswerData> current = [];

    internal void ReadAnswers(List<Block> blocks)
    {
        var state = draft.Question();
        var answers = state.bubbleData.Answers;
        Branch(state, blocks, block =>
        {
            var (options, text, _) = Split(block);
            var answer = new AnswerData();
            answers.Add(answer);
            draft.Write(answer.Texts, text);
            draft.Try(() => Words.ForEachClause(options, words => ReadOption(answer, words)));
            return [answer];
        });
        BubbleStaging.MakeRoomForAnswers(state.bubbleData);
    }

    internal void ReadFork(List<Block> blocks)
    {
        var state = draft.Fork(string.Join(' ', blocks.Select(block => Split(block).Text)));
        Branch(state, blocks, block =>
        {
            var ids = Split(block).Text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            if (ids.Length == 0)
                throw new ScreenplayException("expected the name of a remembered choice after '?'");

            var answers = ids.Select(id => new AnswerData { useChoice = { id = id } }).ToList();
            state.bubbleData.Answers.AddRange(answers);
            return answers;
        });
    }

    internal void ReadWardrobe(List<Block> blocks)
    {
        var wardrobe = new WardrobeReader(draft, blocks.FindAll(block => block.Text[0] == '+'));
        var state = draft.OpenWardrobe(wardrobe.Settings, blocks[0].Body);
        var exits = blocks.FindAll(block => block.Text[0] == '*');
        if (exits.Count == 0)
            exits.Add(blocks[0] with { Text = "*" });

        Branch(state, exits, block =>
        {
            var (options, text, _) = Split(block);
            var answers = wardrobe.AddExit(new Words(text));
            answers.ForEach(answer => Words.ForEachClause(options, words => ReadOption(answer, words)));
            return answers;
        });
    }

    /// <summary>Reads "best: She will not forget that."</summary>
    internal void ReadNotice(string line)
    {
        if (current.Count == 0 || line.Split(':', 2, StringSplitOptions.TrimEntries) is not [var kind, var text])
            throw new ScreenplayException("expected a notice such as '! remember: Marco noticed.' below an answer");

        var notice = new AnswerNotificationData { answerNotificationType = new Words(kind).Take<AnswerNotificationType>("kind of notice") };
        draft.Write(notice.NotificationLabels, text);
        current.ForEach(answer => answer.answerNotificationData = notice);
    }

    /// <summary>Reads each block as a branch from the state; branches that don't jump elsewhere rejoin below.</summary>
    void Branch(StateData state, List<Block> blocks, Func<Block, List<AnswerData>> readAnswers)
    {
        var outer = current;
        var start = draft.Leave();
        var ends = new List<Storyline>();
        foreach (var block in blocks)
            draft.Read(block, () =>
            {
                var answers = current = readAnswers(block);
                answers.ForEach(answer => draft.Story.Locate(answer, block.Line));
                draft.Follow(start.Branch(Split(block).Text, link => Link(state, answers, link)));
                readBlocks(block.Children);
                if (Split(block).Target is { } target)
                    draft.Read(block, () => draft.Jump(target));
                ends.Add(draft.Leave());
            });

        current = outer;
        draft.Follow(Storyline.Join(ends) with { Path = start.Path });
    }

    static void Link(StateData state, List<AnswerData> answers, string link)
    {
        answers.ForEach(answer => answer.stateLink = link);
        state.defaultStateLink ??= link;
    }

    static void ReadOption(AnswerData answer, Words words)
    {
        if (words.HasNumber)
        {
            answer.price = words.TakeCount();
            words.TakeOneOf("currency", ["star", "stars"]);
        }
        else if (words.Accept("golden"))
            answer.isGoldenChoice = true;
        else if (words.Accept("remember"))
            answer.storeChoice.id = words.Take("a name for the choice");
        else if (words.Accept("weight"))
            answer.weightOfChoose = (int)words.TakeNumber();
        else if (words.Accept("number"))
            answer.idChoose = words.TakeCount();
        else
            throw words.Expected("'2 stars', 'golden', 'remember NAME', 'weight N' or 'number N'");
    }

    static (string Options, string Text, string? Target) Split(Block block)
    {
        var parts = Pattern.Match(block.Body).Groups;
        return (parts["options"].Value, parts["text"].Value, parts["target"].Success ? parts["target"].Value : null);
    }

    [GeneratedRegex(@"^(\((?<options>[^)]*)\))?\s*(?<text>.*?)(\s*->\s*(?<target>\S*))?$")]
    private static partial Regex Pattern { get; }
}
