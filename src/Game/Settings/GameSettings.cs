using System.Numerics;
using Engine;
using Modules.Singletons;

namespace Quenlith;

/// <summary>Numbers and links of the whole game.</summary>
public class GameSettings : ScriptableSingleton<GameSettings>
{
    [Stored] int daysFromLastLaunchForFullRecap = 7;
    [Stored] int defaultSoftCurrency = 2;
    [Stored] int defaultHardCurrency = 50;
    [Stored] float normalMusicVolume = 0.8f;
    [Stored] float mutedMisicVolume = 0.6f;
    [Stored] int defaultStoryReward = 3;
    [Stored] Vector2 fingerOffsetAnswerButton;
    [Stored] Vector2 fingerOffsetNextButton;
    [Stored] string? privacyPolicyLink;
    [Stored] string? termOfUseLink;

    /// <summary>A story that was left for longer than that is told again from its start.</summary>
    public int DaysFromLastLaunchForFullRecap => daysFromLastLaunchForFullRecap;

    /// <summary>The stars that a new player has.</summary>
    public int DefaultSoftCurrency => defaultSoftCurrency;

    /// <summary>The gems that a new player has.</summary>
    public int DefaultHardCurrency => defaultHardCurrency;

    public float NormalMusicVolume => normalMusicVolume;

    /// <summary>The volume of music and sounds below an open popup.</summary>
    public float MutedMisicVolume { get => mutedMisicVolume; init => mutedMisicVolume = value; }

    /// <summary>The stars for finishing a story that names no reward of its own.</summary>
    public int DefaultStoryReward => defaultStoryReward;

    public Vector2 FingerOffsetAnswerButton { get => fingerOffsetAnswerButton; init => fingerOffsetAnswerButton = value; }

    public Vector2 FingerOffsetNextButton { get => fingerOffsetNextButton; init => fingerOffsetNextButton = value; }

    public string? PrivacyPolicyLink { get => privacyPolicyLink; init => privacyPolicyLink = value; }

    public string? TermOfUseLink { get => termOfUseLink; init => termOfUseLink = value; }
}
