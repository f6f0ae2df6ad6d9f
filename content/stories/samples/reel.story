# Shows everything that the story engine can do, for its tests and for looking at it. It is no story of the menu.
heroine Mara
voice Radio

== bubbles
[place sewingRoom; music sewingRoom; effect dust; Mara stands centre]
> Narration, centred on parchment. #narration
= German: Erzählung, mitten auf Pergament.
Mara (happy, wave): Speech, with its tail in the middle!!! #speech
[Mara walks left; Marco enters right]
Marco (sly, hip): The bubble waited until I stood still. #late
Mara (thinks, worried): A thought, with the camera leaning my way. #thought
Marco (exclaims, surprised, cheer): An outcry! #outcry
Radio: A voice from nowhere has no tail. #voice
Mara (plain): A plain bubble. #plain
Mara (tail BottomLeft, bubble 0 -300): Tail at the lower left.
Mara (tail BottomCenter, bubble 0 -300): Tail at the bottom.
Mara (tail BottomRight, bubble 0 -300): Tail at the lower right.
Marco (auto 1.5): This one goes by itself. #auto
Marco (auto 1, tap): This one goes, and waits. #autoTap
Marco: #germanOnly
= German: Nur auf Deutsch.
[pause tap]
> (prompt) Which kind of answer? #choice
* (remember plain, weight 1, number 1) A plain one.
    ! remember: Marco will remember that.
    Marco (neutral): Plain it is. #tookPlain
* (2 stars, remember priced) One that costs stars, and needs two lines.
    ! important: That will matter later.
    Marco (happy): Worth every star. #tookPriced
* (3 stars, golden, remember golden) A golden one.
    ! best: The best choice of all!
    Marco (laugh): Golden! #tookGolden
? plain
    Mara (neutral): You chose the plain one. #recalledPlain
? priced, golden
    Mara (sly): You paid. #recalledPaid

== messages
[transition clock]
[place sewingRoom, tint #b8a8e0; Mara stands centre]
Zadie (phone): Are you up? #phone1
Mara (phone, happy): I am now. #phone2
Zadie (phone): Good. Because I have lost the left shoe, and the show is tomorrow. #phone3
Zadie (phone): Help? #phone4
* On my way.
    Mara (phone): On my way. #phone5
* Hop.
    Mara (phone, sly): Hop. #phone6
[recap before]
Mara (laugh): The list is gone again. #afterPhone

== things
[transition vertical 0.5]
[place sewingRoom; camera wide, blur 8]
[sign title, at 0 600, size 90, write in 1: Things that move]
= German: Dinge, die sich bewegen
[prop cloud, at 0 350, scroll 0.1 0; effect petals, front]
[puppet mouse, at -700 -300, move -200 -300 in 1 OutSine, facing forward, moving wave idle]
[skip speed 4]
> A sign, a scrolling picture, petals and a puppet. #things
[prop button, front, at 300 0, fade in 0.5, grow 2 in 0.5 OutBack, then turn 90 in 0.4 times 2 yoyo]
[sign title, colour #ffd040 in 1; puppet mouse, plays wave idle]
[skip fade horizontal 0.3]
> Tweens, joined, appended and looped. #tweens
[prop button, colour #80c0ff in 0.5, move 300 100 in 0.5, repeat forever yoyo; sign title, fade out in 0.5; hide cloud]
[skip none]
> One that loops for ever. #endless
[transition fade 0.3]
> (auto 0.5) Fade. #fade
[transition fade 0.3 backward]
> (auto 0.5) Fade, backward.
[transition clock 0.3 backward]
> (auto 0.5) Clock, backward.
[transition vertical 0.3 backward]
> (auto 0.5) Vertical, backward.
[transition horizontal 0.3]
> (auto 0.5) Horizontal.
[transition horizontal 0.3 backward]
> (auto 0.5) Horizontal, backward.
[transition focus 0.3 backward]
> (auto 0.5) Focus, backward.

== dressing
[transition focus]
[place sewingRoom; Mara stands centre]
Mara (thinking, think): What shall I wear? #wear
+ Blouse/cream Skirt/teal | Dress/sundress 0.333 | Dress/polkaDress 1.1 | Dress/velvetGown 2
+ Shoes/tan | Shoes/ruby 0.5 | Shoes/gold 0.8
+ Hairstyles/bun | Hairstyles/waves 0.5
* from 0 stars
    Mara (happy, hip): Simple and good. #cheap
* from 2 stars
    [effect sparkles, front]
    Mara (laugh, cheer): Splendid! #dear
    [hide sparkles]

== company
[place sewingRoom; Mara stands centre; Zadie stands far-left; Elias stands far-right]
Zadie (happy, point): She still wears what she chose. #kept
[camera close]
Elias (shy, heart): A close shot follows the speaker. #close
[camera auto; Mara wears winter; Zadie leaves; Elias leaves]
Mara (happy): And now what the story chose. #last

== before (recap)
[place sewingRoom]
> This plays only in a recap. #recap
