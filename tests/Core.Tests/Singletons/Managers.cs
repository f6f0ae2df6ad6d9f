/*
 * Provides a component singleton and a settings singleton with differing defaults.
 */
using Modules.Singletons;

namespace Core.Tests.Singletons;

public class Manager : SingletonComponent<Manager>
{
    public int value = 3;
}

public class Options : ScriptableSingleton<Options>
{
    public int value = 5;
}
