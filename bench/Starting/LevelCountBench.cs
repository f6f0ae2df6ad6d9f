namespace Bench.Starting;

/// <summary>
/// The first picture comes no later with a hundred levels than with ten. Two starts never take the same time, so both games are
/// started in many pairs, and the limit breaks when the larger one is later by more than the noise between the pairs explains.
/// </summary>
static class LevelCountBench
{
    const int Pairs = 40;

    /// <summary>
    /// Of the 40 differences in rising order, the 12th and the 29th enclose the true median with 99% confidence, however the
    /// noise is distributed (the sign test). Equal games break the limit once in 300 runs.
    /// </summary>
    const int OutsideEachBound = 11;

    internal static void Run(Limits limits)
    {
        using var timer = new StartTimer();
        var few = GameCopy.Make(timer.NewFolder(), levels: 10);
        var many = GameCopy.Make(timer.NewFolder(), levels: 100);
        var delays = Enumerable.Range(0, Pairs).Select(pair => 1000 * TimeDelay(fewFirst: pair % 2 == 0)).Order().ToList();
        var least = delays[OutsideEachBound];
        var most = delays[^(OutsideEachBound + 1)];
        Console.WriteLine($"  a hundred levels against ten: {delays[Pairs / 2]:+0.0;-0.0} ms, with 99% confidence from {least:+0.0;-0.0} to {most:+0.0;-0.0} ms");
        limits.AtMost(0, least, "ms later with a hundred levels, beyond the noise");

        double TimeDelay(bool fewFirst)
        {
            var first = timer.TimeFirstPicture(fewFirst ? few : many);
            var second = timer.TimeFirstPicture(fewFirst ? many : few);
            return fewFirst ? second - first : first - second;
        }
    }
}
