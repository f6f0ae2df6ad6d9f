using System.Reflection;
using Engine;
using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>
/// Marks a method that receives the <see cref="Visuals"/> library while it is built, and adds effects, curve sets or waves to it.
/// </summary>
public sealed class LibraryContentAttribute : BuilderAttribute
{
    internal const string Folder = "Visuals/Library";

    protected override void Register(MethodInfo method) =>
        Resources.Register($"{Folder}/{method.DeclaringType!.Name}.{method.Name}", method.CreateDelegate<Action<Visuals>>);
}
