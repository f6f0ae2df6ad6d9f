using System.Collections.Concurrent;

namespace Stage.Bot;

/// <summary>Spreads plays over several processes. A process can hold only one game, since the game's state is static.</summary>
static class PlayScheduler
{
    /// <summary>Starting a process takes about as long as this many plays.</summary>
    const int MinPlaysPerJob = 8;

    /// <summary>Yields the results in request order, each as soon as it and all earlier ones are done.</summary>
    internal static IEnumerable<PlayResult> Play(List<PlayRequest> requests, int jobs)
    {
        jobs = Math.Min(jobs, requests.Count / MinPlaysPerJob);
        return jobs > 1 ? PlayInWorkers(requests, jobs) : PlayHere(requests);
    }

    static IEnumerable<PlayResult> PlayHere(List<PlayRequest> requests)
    {
        using var game = new BotGame();
        foreach (var request in requests)
            yield return game.Play(request);
    }

    static IEnumerable<PlayResult> PlayInWorkers(List<PlayRequest> requests, int jobs)
    {
        var plays = requests.ConvertAll(request => (Request: request, Result: new TaskCompletionSource<PlayResult>()));
        var waiting = new ConcurrentQueue<(PlayRequest Request, TaskCompletionSource<PlayResult> Result)>(plays);
        var threads = Enumerable.Range(0, jobs).Select(_ => new Thread(Work)).ToList();
        threads.ForEach(thread => thread.Start());

        foreach (var play in plays)
            yield return play.Result.Task.Result;
        threads.ForEach(thread => thread.Join());

        void Work()
        {
            using var worker = new WorkerProcess();
            while (waiting.TryDequeue(out var play))
                play.Result.SetResult(worker.Play(play.Request));
        }
    }
}
