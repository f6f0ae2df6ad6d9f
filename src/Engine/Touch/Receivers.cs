namespace Engine.Touch;

/// <summary>Finds the handler of an input event on an object or its nearest ancestor.</summary>
static class Receivers
{
    internal static T? Nearest<T>(SceneObject? from) where T : class
    {
        for (var node = from?.Transform; node is not null; node = node.Parent)
            if (On<T>(node.Owner) is { } found)
                return found;

        return null;
    }

    /// <summary>The first active receiver on the object itself.</summary>
    internal static T? On<T>(SceneObject owner) where T : class
    {
        foreach (var component in owner.ComponentList)
            if (component is T found && IsOn(found))
                return found;

        return null;
    }

    internal static bool IsOn(object? receiver) => receiver is Component { IsActive: true, isMarked: false };

    /// <summary>Calls a receiver; an exception is logged and doesn't stop the others.</summary>
    internal static void Call<T>(T? receiver, Contact contact, Action<T, Contact> call) where T : class
    {
        if (receiver is null or Component { isDead: true })
            return;

        try
        {
            call(receiver, contact);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, receiver.ToString()!);
        }
    }
}
