using Engine;
using Engine.Drawing;
using Modules.Story;
using Quenlith.Story;

namespace Quenlith.Tests.Stories;

public sealed class PhoneTest : GameTest
{
    Phone phone = null!;
    int finished;

    public PhoneTest()
    {
        Game.Register();
        Scenes.Register("Phone", () => phone = PhoneLayout.Add(new SceneObject("Screen").Add<Canvas>()));
        GameLoop.Start("Phone");
        phone.Initialize(null, default);
    }

    static List<MessageItem> Messages => Scenes.FindAll<MessageItem>();

    [Fact]
    public void TheFirstMessageWaitsForTheReaderAndTheSpeakersTakeSides()
    {
        Play(PhoneActionType.Messanger, "Marco");
        Assert.Equal(0, finished);
        phone.LaunchScreenModule.CloseAction();
        Assert.Equal(1, finished);

        Play(PhoneActionType.Messanger, "Mara");
        Play(PhoneActionType.Messanger, "Marco");
        Assert.Equal(3, finished);
        Assert.Equal([0, 1, 0], Messages.Select(message => message.CachedRectTransform.Pivot.X));

        Play(PhoneActionType.Messanger, "Mara", isClear: true);
        Assert.Equal(0, Assert.Single(Messages).CachedRectTransform.Pivot.X);
    }

    [Fact]
    public void APhotoIsSentAfterTheFlashAndFreedWithItsMessage()
    {
        Play(PhoneActionType.CameraFoto, "Mara");
        Assert.Empty(Messages);
        Play(PhoneActionType.MessageSelfie, "Mara");
        Assert.Equal(2, finished);

        var photo = Assert.IsType<PhotoMessageItem>(Assert.Single(Messages)).photoImage.Sprite!.Texture;
        phone.MessageModule.ClearMessage();
        Step(2);
        Assert.False(photo.IsAlive());
    }

    [Fact]
    public void ACallHoldsTheStoryUntilItIsTakenAndThePhoneComesBackAfterHiding()
    {
        Play(PhoneActionType.Call, "Hattie");
        Assert.Equal(0, finished);
        phone.LaunchScreenModule.CloseAction();
        phone.SetHideData(() => finished++);
        phone.Hide();
        Pass(1);
        Assert.Equal(2, finished);

        Play(PhoneActionType.Messanger, "Hattie");
        Assert.Equal(2, finished);
        Assert.True(phone.LaunchScreenModule.Owner.IsActiveInHierarchy);
    }

    void Play(PhoneActionType action, string sender, bool isClear = false)
    {
        phone.SetData(new PhoneActionInfo(sender, "Hello", new PhoneData { phoneActionType = action, isClear = isClear }), () => finished++);
        phone.Show();
        Pass(1.5f);
    }
}
