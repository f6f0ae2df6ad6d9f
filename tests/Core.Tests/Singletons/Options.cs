/*
 * Provides a settings singleton whose 5 means no asset was used.
 */
using Modules.Singletons;

namespace Core.Tests.Singletons;

public class Options : ScriptableSingleton<Options>
{
    public int value = 5;
}
