/*
 * Answers the game's calls for permissions, scores and achievements on the local machine. Call
 * picks a case by method name and arguments; queries return their value at once, while requests
 * that bring a callback are answered through PlatformThread. The class holds no state of its own:
 * account and catalogue are read again when needed, so a sign-in made through LocalPlayer counts
 * from the next call on. Scores are left to LocalLeaderboards, and questions and lists are shown
 * with Dialog.
 */
using Engine.Localization;
using Engine.Platform;
using Engine.Storage;
using Quenlith.Services;

namespace Desktop.Services;

/// <summary>The platform's side of <see cref="QzSocialGPGS"/>. While nobody is signed in, every request fails or is answered as empty.</summary>
sealed class LocalGamesService : IPlatformClass
{
    /// <summary>A placeholder: there is no server that would check it.</summary>
    const string TestAuthCode = "local-test-code";

    /// <summary>
    /// UTC, cut to whole milliseconds. Unlocked achievements and submitted scores are both stamped
    /// with it.
    /// </summary>
    internal static long NowInMilliseconds => (long)(Clock.UtcNow - DateTime.UnixEpoch).TotalMilliseconds;

    static bool IsSignedIn => GamesAccount.Read().isSignedIn;

    public object? Call(string methodName, object?[] args)
    {
        // A case matches only if the number and the runtime types of the arguments fit too. A
        // score boxed as int, for example, does not match long and ends in the exception below,
        // just as an unknown name does.
        switch (methodName, args)
        {
            case ("QzSocialGPGSInit", [string or null]):
                break;
            case ("QzSocialGPGSSignOut", []):
                GamesAccount.Change(account => account.isSignedIn = false);
                break;
            case ("QzSocialGPGSGetServerAuthCode", []):
                return IsSignedIn ? TestAuthCode : "";
            case ("QzSocialGPGSHasPermission", [int permission]):
                return GamesAccount.Read().Allows((QzGooglePermission)permission);
            case ("QzSocialGPGSRequestPermission", [int permission, IPexanorCallback answer]):
                RequestPermission((QzGooglePermission)permission, answer);
                break;
            case ("QzSocialGPGSSubmitScore", [long score, string leaderboard, IPexanorCallback answer]):
                PlatformThread.Answer(answer, LocalLeaderboards.Submit(leaderboard, score));
                break;
            case ("QzSocialGPGSLoadScores", [string leaderboard, int type, int span, int rowCount, IPexanorCallback answer]):
                PlatformThread.Answer(answer,
                    LocalLeaderboards.LoadAsJson(leaderboard, (QzLeaderboardType)type, (QzLeaderboardTimeSpan)span, rowCount));
                break;
            case ("QzSocialGPGSUnlockAchievement", [string id, IPexanorCallback answer]):
                PlatformThread.Answer(answer, Unlock(id));
                break;
            case ("QzSocialGPGSLoadAchievements", [IPexanorCallback answer]):
                PlatformThread.Answer(answer, IsSignedIn ? StoredText.Write(Achievements()) : "");
                break;
            case ("QzSocialGPGSShowAchievementsUI", []):
                ShowList("platform.games.achievements", Achievements().Select(LineOf));
                break;
            case ("QzSocialGPGSShowLeaderboardUI", []):
                ShowList("platform.games.leaderboards", GamesCatalogue.Load().leaderboards.Keys.SelectMany(LinesOf));
                break;
            default:
                throw new MissingMethodException(nameof(QzSocialGPGS), methodName);
        }

        return null;
    }

    static void RequestPermission(QzGooglePermission permission, IPexanorCallback answer)
    {
        var account = GamesAccount.Read();
        // Both cases are settled without a dialog, and isSignedIn is the answer to both: false
        // when signed out, true when the permission is already held.
        if (!account.isSignedIn || account.Allows(permission))
        {
            PlatformThread.Answer(answer, account.isSignedIn);
            return;
        }

        // A refusal stores nothing, since && stops before Change. Change reads the account anew
        // instead of using the one from above, so what was stored while the dialog was open is
        // kept.
        Dialog.Confirm(Texts.Find("platform.games.permission")!, Texts.Find($"platform.games.permission.{permission}")!,
            Texts.Find("platform.games.allow")!,
            isAllowed => PlatformThread.Answer(answer, isAllowed && GamesAccount.Change(stored => stored.permissions.Add(permission))));
    }

    /// <summary>
    /// Answers false for an unknown id, for a type other than Standart and when storing fails.
    /// TryAdd keeps the time of the first unlock and its result is ignored, so unlocking twice
    /// still answers true.
    /// </summary>
    static bool Unlock(string id) => IsSignedIn
        && Achievements().Exists(achievement => achievement.id == id && achievement.type == QzAchievementType.Standart)
        && GamesAccount.Change(account => account.unlocked.TryAdd(id, NowInMilliseconds));

    static List<QzNativeAchievement> Achievements()
    {
        var unlocked = GamesAccount.Read().unlocked;
        var achievements = GamesCatalogue.Load().achievements;
        // Starts from the catalogue, so a stored unlock whose id is not listed there is passed
        // over, and an achievement without an unlock keeps the state it was loaded with.
        foreach (var achievement in achievements.Where(achievement => unlocked.ContainsKey(achievement.id)))
        {
            achievement.state = QzAchievementState.Unlocked;
            achievement.lastUpdatedTimestamp = unlocked[achievement.id];
        }

        return achievements;
    }

    static string LineOf(QzNativeAchievement achievement) =>
        Texts.Find($"platform.games.achievement.{achievement.state}")!.Replace("%", achievement.name);

    static IEnumerable<string> LinesOf(string leaderboard)
    {
        var account = GamesAccount.Read();
        // Rivals are shown by their playerId, the player by name, as in "2. Test player: 1,500 "
        // followed by the leaderboard's key.
        return LocalLeaderboards.Rank(account, leaderboard, QzLeaderboardTimeSpan.AllTime).Select(row =>
            $"{row.rank}. {(row.playerId == account.playerId ? GamesAccount.PlayerName : row.playerId)}: {row.displayScore} {leaderboard}");
    }

    static void ShowList(string titleTerm, IEnumerable<string> lines)
    {
        // The lines are lazy: when signed out they are not enumerated, and no ranking is done.
        var text = IsSignedIn ? string.Join('\n', lines) : Texts.Find("platform.games.signedOut")!;
        // The empty action matters: with a null cancel, Dialog would ignore the back key instead
        // of closing.
        Dialog.Show(Texts.Find(titleTerm)!, text, [(Texts.Find("platform.games.close")!, () => { })], cancel: () => { });
    }
}
