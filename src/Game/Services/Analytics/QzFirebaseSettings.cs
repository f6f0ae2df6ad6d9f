using Engine.Platform;

namespace Quenlith.Services;

/// <summary>The game's identity with the analytics service, and the defaults of its remote values.</summary>
public sealed class QzFirebaseSettings : AndroidServiceSettings<QzFirebaseSettings>
{
    const string DEPENDENCIES_GRADLE_ELEMENTS = "compile 'com.google.firebase:firebase-core:16.0.8'\t"
        + "compile 'com.google.firebase:firebase-config:16.+'\t"
        + "compile 'com.google.firebase:firebase-auth:16.+'\t"
        + "compile 'com.google.firebase:firebase-database:16.+'";
    const string REPOSITORIES_GRADLE_ELEMENTS = "google()";

    public static string[] DependenciesGradleElements => AndroidSettingUtils.SplitString(DEPENDENCIES_GRADLE_ELEMENTS);

    public static string[] RepositoriesGradleElements => AndroidSettingUtils.SplitString(REPOSITORIES_GRADLE_ELEMENTS);

    public string AppID { get; init; } = "";

    public string GCMSenderID { get; init; } = "";

    public string ApiKey { get; init; } = "";

    public string ClientID { get; init; } = "";

    /// <summary>Where each user's data is kept; while it is empty, none can be stored or read.</summary>
    public string DatabaseUrl { get; init; } = "";

    /// <summary>Seconds for which the platform may keep fetched values.</summary>
    public long CacheExpiration { get; init; } = 3600;

    public IReadOnlyList<DefaultValueStruct> DefaultValues { get; init; } = [];

    public string BunldeID => Application.Identifier;
}
