/*
 * Plays a fixed list of phone steps beside a figure in a room. The builder creates the figure, the
 * phone and the button and hands them to a director, which plays the first step at its start and
 * another at each press. The button is off while a step runs and comes back through the callback
 * given to the phone. After the last step the list starts again.
 */
using System.Numerics;
using Engine;
using Engine.Interface;
using Modules.Story;
using Quenlith.Kit;
using Quenlith.Story;

namespace Desktop.Gallery;

/// <summary>The phone of a story before a stage: a conversation with a selfie and a photo, and a call, one step at each press.</summary>
static class PhoneScene
{
    /// <summary>
    /// Camera positions for the steps that take a picture; the other steps pass the default.
    /// </summary>
    static readonly Vector3 face = new(0, 560, -1000);
    static readonly Vector3 window = new(-265, 300, -1000);

    /// <summary>
    /// Played in order. A step of type None hides the phone, which separates the conversation from
    /// the call and the call from the next round.
    /// </summary>
    static readonly (PhoneActionType Action, string Sender, string Message, Vector3 Camera)[] steps =
    [
        (PhoneActionType.Messanger, "Marco", "Still alive over there?", default),
        (PhoneActionType.Messanger, "Mara", "Two sleeves, and both on the same gown.", default),
        (PhoneActionType.Messanger, "Marco", "I shall need proof.", default),
        (PhoneActionType.MessageSelfie, "Mara", "", face),
        (PhoneActionType.Messanger, "Marco", "That is a face, not a sleeve.", default),
        (PhoneActionType.MessageFoto, "Mara", "", window),
        (PhoneActionType.CameraFoto, "Mara", "", face),
        (PhoneActionType.None, "", "", default),
        (PhoneActionType.Call, "Hattie", "", default),
        (PhoneActionType.None, "", "", default),
    ];

    [GallerySubject("Phone", "Story/phoneMessage")]
    internal static void Build()
    {
        var canvas = GalleryKit.AddCanvas(GalleryKit.AddCamera(), "UI");
        GalleryKit.AddSprite("SpriteObjects/sewingRoom", 0, 0, 10);
        var figure = new SceneObject("Mara");
        figure.Transform.LocalPosition = new Vector3(0, -1050, 0);
        CharacterFigure.AddTo(figure, CharacterGender.Female).startAnimation = CharacterPoses.Idle("Happy", "Wave");

        var director = canvas.Add<Director>();
        director.mara = figure.Add<BaseCharacter>();
        director.phone = PhoneLayout.Add(canvas);
        director.next = GalleryKit.AddButton(canvas, ButtonColor.Raspberry, "Next").At(0, -820);
    }

    /// <summary>Does what a story screen would: hands the phone one step at a time, and puts it away at a step without an action.</summary>
    sealed class Director : Component
    {
        public BaseCharacter mara = null!;
        public Phone phone = null!;
        public Button next = null!;

        int index;
        bool isUp;

        /// <summary>
        /// Runs at the start and not at creation, because the builder fills the fields after adding
        /// the component.
        /// </summary>
        protected override void OnStarted()
        {
            mara.Dress(Cast.Mara.Look());
            phone.Initialize(null, default);
            next.Clicked += PlayStep;
            PlayStep();
        }

        void PlayStep()
        {
            var (action, sender, message, camera) = steps[index];
            // Only the first step asks for a cleared thread, so a second round does not pile up on
            // the messages of the first.
            var data = new PhoneData { phoneActionType = action, isClear = index == 0, cameraData = { cameraPosition = camera } };
            data.Titles.SetString(action == PhoneActionType.Call ? "is calling" : "Thread", Language.English);
            // Wraps from the last step, 9, to 0. It is advanced after the current step and the
            // test for index 0 have been read.
            index = (index + 1) % steps.Length;
            // Disabled before the phone is called, since a callback that came at once would
            // otherwise be undone and the button would stay off.
            next.IsInteractable = false;
            if (action == PhoneActionType.None)
            {
                phone.SetHideData(AllowNext);
                phone.Hide();
            }
            else
            {
                phone.SetData(new PhoneActionInfo(sender, message, data), AllowNext);
                // Still holds the state after the previous step: a phone already in view is shown
                // at once, one that was put away makes its entrance.
                phone.Show(immediately: isUp, delay: 0);
            }

            // Updated last, because the call above needs the old value.
            isUp = action != PhoneActionType.None;
        }

        void AllowNext() => next.IsInteractable = true;
    }
}
