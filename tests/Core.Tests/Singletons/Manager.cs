/*
 * Provides a component singleton whose value of 3 marks a working instance.
 */
using Modules.Singletons;

namespace Core.Tests.Singletons;

public class Manager : SingletonComponent<Manager>
{
    public int value = 3;
}
