# The example of the README. It is no story of the menu.
heroine Mara

== shop
[place sewingRoom; music sewingRoom; effect dust]
[Mara stands centre]
> Thimble Lane, six hours before the show.
Mara (happy, needle): The show is tonight, and this gown still needs its sleeves.
[Mara walks left; Marco enters right]
Marco (sly, wave): I heard swearing. Very refined swearing.
Mara (thinks, worried): He will never let me forget this.
[recap sleeves]
Mara (thinking, think): Two sleeves, two hands, six hours. What now? #help
* (remember sewedAlone) Sew them myself. I have all day.
    Marco (laugh, shrug): You have a quarter of one.
    [Marco leaves]
* (2 stars, remember askedMarco) Ask Marco. He owes me a favour.
    ! remember: Marco is glad that you asked.
    Marco (happy, heart): I thought you would never ask.

== evening
[transition clock]
[place sewingRoom, tint #d8b8e8; Mara stands centre]
Mara (happy, cheer): Done! Now, what do I wear myself?
+ Blouse/cream Skirt/teal | Dress/polkaDress 1 | Dress/velvetGown 2
+ Shoes/tan | Shoes/ruby 0.5
+ nothing | Necklace/pearls 0.5
* from 0 stars
    Mara (happy, hip): Simple. The gown can do the talking.
* from 2 stars
    [effect sparkles, front]
    Mara (laugh, exclaims): Who needs a model?
    [hide sparkles]
? sewedAlone
    Marco (phone): Still alive over there?
    Mara (phone, sly): Two sleeves. Both on the same gown.
    -> alone
? askedMarco
    [Marco wears gala; Mara walks left; Marco enters right]
    [camera close]
    Marco (shy): Shall we?
    -> end

-- alone
> She locked the door and ran.

== sleeves (recap)
[place sewingRoom; music sewingRoom; Mara stands centre]
> Last time: a show, a gown, and no sleeves.
