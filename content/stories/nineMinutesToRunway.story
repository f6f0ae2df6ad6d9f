# A whodunit against the clock. The last dress was cut by the one person who is afraid of it.
heroine Mara
after thirteenthMannequin

== summons
[place sewingRoom; music sewingRoom; effect dust; Mara wears work; Mara stands centre]
> It had been a quiet Thursday. Mara was relining a bishop's pocket.
Vivienne (phone): Thimble Lane. This is Voss.
? ownedUp
    Vivienne (phone): You told me your name once. I have kept it.
? hidName
    Vivienne (phone): I need your shy friend. The one who is you.
Vivienne (phone): My head seamstress has had twins. Without asking.
Vivienne (phone): Thirty looks. Tonight. The Glasshouse. Well? #summons
* I'd be honoured!
    Vivienne (phone): Be punctual instead.
* What's the magic word?
    Vivienne (phone): Invoice.
[Mara walks left; Juno enters right]
Juno (surprised, cheer): The Voss show? Her thirtieth year? Can I come? I'll carry things. I'll carry you.
Mara (happy, explain): Bring the pins. If tonight goes well, every house in the city will know our lane.
[Juno leaves right; Mara walks centre]
Mara (thinking, think): And I'd better look as if I belong there.
+ Blouse/cream Skirt/pencil | Blouse/lilacBow Pants/plum 1 | Dress/blackDress 1
+ nothing | Blazers/ivory 1
+ Hairstyles/ponytail | Hairstyles/bob 1
+ Shoes/black | Shoes/ruby 0.5
* from 0 stars
    Mara (happy, hip): Neat, quick, and nothing to catch on a zip.
* from 2 stars
    Mara (sly, hip): I look as if I might sack somebody. How exciting.

== backstage
[transition horizontal]
[place backstage; music runway; Mara enters left; Zadie wears day; Zadie enters right]
Zadie (laugh, cheer): Mara! I'm closing the show! Me! The last dress! I've been sick twice, it's wonderful!
Mara (happy): What is it like?
Zadie (happy, heart): It's called Starlight. She sewed it herself, alone, at night. Nobody has been allowed to breathe on it.
[Zadie leaves right; Vivienne wears day; Vivienne enters right]
Vivienne (neutral, point): Twenty-nine looks are what people expect of me. Keep them from falling off.
Vivienne (neutral): The thirtieth is in the end room. You will not go in, and you will not have an opinion.
Mara (thinks, thinking): Her hand is shaking. She has put it in her pocket so that I won't see. #hand
* (remember noticedHand) "Are you all right?"
    ! remember: Nobody ever asks her that.
    Vivienne (surprised): What an extraordinary question. Go and hem something.
* (remember ignoredHand) Say nothing, and get to work.
    ! remember: Vivienne values your tact.
    Vivienne (sly): You are not chatting. Good. I may keep you.
[Vivienne leaves right; effect flashes]
> The music began. Look one went out, and look two. Mara sewed a countess into look nine.
> By look twenty she was enjoying herself. That was when Zadie screamed.

== ruin
[transition focus]
[place backstage, tint #c8c0f0; Mara stands far-left; Zadie stands far-right]
[prop cutGown, behind, at 0 110, scale 0.9]
[recap nine]
Zadie (worried, exclaims): I only unzipped the bag! It came out in instalments!
> Starlight hung from its hanger in seven pieces, like a map of a country after a war of scissors.
Mara (worried): How long until you walk?
[sign clock: 9:00, front, at 0 640, size 120, fade in 0.3]
Zadie (sad): Nine minutes. Mara, my mum's in row F. She's told the whole bus.
Mara (thinking, think): Seven seams. Two hands. I need more hands, or more minutes. #help
* (remember stalledShow) Get the music slowed down.
    ! important: Elias is at the piano tonight.
    Mara (phone): Elias, it's Mara. Can you play slower?
    Elias (phone): It is my one great gift.
    > Out front, ten models found themselves walking as if through honey. The critics called it daring.
* (remember calledMarco) Fetch Marco from menswear.
    ! important: Marco drops everything.
    Mara (phone): End room. Bring your best needle. No jokes.
    Marco (phone): Coming. Not even a small one?
    > He left an actor standing in one trouser leg, and took the left side without being asked.
[hide clock; hide cutGown; Mara walks left; Zadie leaves right; Juno enters right]
Juno (angry, akimbo): It's sabotage. I bet it's that man with the tiny dog. Shall I bite him?
Mara (thinking, needle): Thread needles. And look at this while you do. What do you see?
Juno (thinking, think): The threads are cut, but not the silk. Not one nick. That's really hard.
Mara (thinking): Somebody wanted to stop this dress, and couldn't bear to hurt it.
[sign clock: 7:00, front, at 0 640, size 120]
Juno (sly): I can do some detecting. I'm small, and people think I'm somebody's niece. #detect
* (remember askedDoor) Ask who has the key.
    [Juno leaves right in 0.6]
    > Mara closed the first seam, and the second. Her thimble was getting warm.
    [Juno enters right in 0.6]
    Juno (surprised, explain): There's only one key, and the lock's not scratched. It's on a ribbon round somebody's neck.
* (remember searchedBin) Look for the scissors.
    [Juno leaves right in 0.6]
    > Mara closed the first seam, and the second. Her thimble was getting warm.
    [Juno enters right in 0.6; prop scissors, front, at 0 -700, scale 0.85, move 0 205 in 0.6 OutBack]
    Juno (surprised, explain): In the flowerpot. Silver, shaped like a stork. There's a V on each wing.
    [hide scissors]
Mara (sad): Oh. Oh, no.
Juno (worried): What? Who is it? Is it the dog?
Mara (neutral, point): Take the third seam. Small stitches. I have to go and have an opinion.

== stairs
[transition vertical]
[place cloakroom, tint #b8b0e0; music mystery; Vivienne stands right; Mara enters left]
[recap culprit]
> Vivienne Voss was sitting among the coats, where nobody would think of looking for her.
Vivienne (neutral): I hear there has been an accident. We shall close with twenty-nine. Send the girl home.
[sign clock: 5:00, front, at 0 640, size 120]
> There was no time to go round by the garden path. #accuse
* (remember accusedVoss) "You cut it. Why?"
    Vivienne (angry, akimbo): That is slander, and it is also correct.
* (remember coaxedVoss) "It was very gently done."
    Vivienne (sad): Thank you. I used the good scissors.
[hide clock]
? noticedHand
    Vivienne (sad): You asked if I was all right. I have been thinking about it for an hour. It's most distracting.
? ignoredHand
    Vivienne (sad): You saw my hand and said nothing. So I suppose that I may tell you.
Vivienne (neutral, explain): For thirty years I have made clever clothes. If people dislike them, they are not clever enough.
[camera close]
Vivienne (sad): That dress isn't clever. It is only pretty. I meant every stitch.
Vivienne (worried): If they laugh at that one, they will be laughing at me.
[camera auto]
Mara (thinks, thinking): Four minutes. I can spare one of them. #story
* (remember noStory) "Then let them. I'll be beside you."
    Vivienne (sly): A seamstress and a pincushion. I tremble less already.
* (4 stars, golden, remember heardRoof) "Tell me where it came from."
    ! best: You know what Starlight is.
    [effect sparkles, front; camera close]
    Vivienne (shy): A roof. I was eight. We lived over a laundry, and it was too hot to sleep.
    Vivienne (happy): My father carried the mattress up. He knew no constellations, so he made them up.
    Vivienne (laugh): The Ironing Board. The Lost Sock. The Great and the Little Peg.
    Mara (surprised): The beads on the skirt! I thought that you'd got Orion wrong.
    Vivienne (sad, heart): It is the Lost Sock. It is accurate to the last star.
    Vivienne (sad): He died in March. I went into the workroom, and when I came out, there it was.
    [hide sparkles; camera auto]
    Mara (happy, heart): Then it isn't only pretty.
? keptGown
    Mara (neutral, explain): I told you once that I don't make things to stand still. Nor do you.
? soldGown
    Mara (neutral, explain): You put my best gown behind glass. I visit it. It looks safe, and it looks bored.
Mara (neutral, point): I'm going to sew it up, because Zadie's mum is in row F. Whether it walks is up to you.
Vivienne (thinking, think): You cannot close seven seams in nine minutes. Nobody can.
Mara (sly, hip): No. It would take somebody who knew the dress.
[Mara leaves left]
> She did not look back. But behind her, among the coats, a hanger rattled.

== race
[transition horizontal]
[place backstage; music runway; Mara stands left; Zadie stands right]
[sign clock: 2:00, front, at 0 640, size 120]
Zadie (worried, explain): They've sent out look twenty-eight. Can you sew it while I'm inside?
Mara (worried, needle): Arms up. Think thin thoughts. If I prick you, it's for art.
? stalledShow
    > The piano had slowed to about one note a week. It bought them the fifth seam.
? calledMarco
    > Marco finished the fifth seam, bit the thread, and went back to his actor without one joke.
Zadie (sad): Mara? What if I fall over? What if I'm the one who spoils it? #nerves
* You won't. You never have.
    Zadie (happy): That's true. I only fall over in private.
* Then get up beautifully.
    Zadie (laugh): Oh, I can do that. I've had so much practice.
* (2 stars) Remember the school play?
    ! remember: Zadie stands an inch taller.
    Mara (happy, explain): You were a tree. I'd made the costume, and the bark fell off in act one.
    Zadie (laugh): And I shouted, "It is autumn!"
    Mara (happy, heart): They stood up and cheered. You have never spoiled a thing I made. You finish them.
    Zadie (happy, heart): Don't. This mascara isn't mine.
[sign clock: 1:00, front, at 0 640, size 120]
[Mara walks far-left; Zadie walks centre; Vivienne enters far-right]
Vivienne (angry, point): That is the wrong needle, and you are holding it like a spoon. Move over.
> Her hand had stopped shaking. Mara had never seen anybody sew so fast.
Vivienne (worried): Six. There is no time for the seventh. The train will have to go, or stay open.
Vivienne (neutral, explain): I have lost the right to say. You decide, Thimble Lane. #train
* (remember openSeam) Leave it open. Let it fly.
    ! important: The dress will show its wound.
    -> flying
* (remember carriedTrain) You carry it. Walk behind her.
    ! important: Vivienne has never set foot on a runway.
    -> walking

== flying
[transition fade]
[place runway; music waltz; effect flashes; Zadie wears starlight; camera wide]
> The lights went down to midnight blue. Six hundred people looked at their phones.
[Zadie enters centre from right in 3; camera auto]
> Then the draught from the doors got into the open seam, and the whole night sky rose up behind her.
Zadie (happy, cheer): Hello, Mum!
> Nobody laughed. A critic who had not blinked since spring was seen to ask for a handkerchief.
[transition horizontal]
[Zadie vanishes; Mara stands left; Vivienne stands right]
Vivienne (shy): They are calling it the Voss Slit. By Monday it will be on every high street.
Vivienne (neutral, explain): I shall tell them whose idea it was. And there is a table for you at my house, if you want it. #job
* Thank you. But I have a lane.
    Vivienne (sly): I know. I shall send you my difficult customers, out of spite.
* Thursdays. And I bring Juno.
    Vivienne (sly): The one who growled at my dog? Good. She has an eye.
[effect confetti, front]
Mara (happy, heart): Nine minutes. I don't know what I shall do with a whole afternoon.
> The bishop got his pocket on Friday. He has never understood why it has a slit in it.
-> end

== walking
[transition fade]
[place runway; music waltz; effect flashes; Zadie wears starlight; camera wide]
Vivienne (worried): I do not go out there. I send a nod, by an assistant.
[Zadie enters left from right in 3; Vivienne enters right in 3; camera auto]
> But out she went, three steps behind her own dress, holding the night sky together with both hands.
> She had a pin in her mouth and thread on her knees. For a moment nobody knew who she was.
Zadie (happy, explain): Ladies and gentlemen, and Mum: the dressmaker.
> Row F stood up first. Then all the rest of the alphabet.
[transition horizontal]
[Zadie vanishes; Mara stands left]
Vivienne (shy, heart): They did not laugh. One of them waved. What does one do about that?
Mara (happy, wave): This, generally.
Vivienne (neutral, explain): Your name goes in the programme, above mine. And there is a table at my house, if you want it. #table
* Thank you. But I have a lane.
    Vivienne (sly): Then I shall have to come there. Is there a chair that I could be rude in?
* Thursdays. And I bring Juno.
    Vivienne (sly): The one who growled at my dog? Good. She has an eye.
[effect confetti, front]
> That night a mattress was carried up to the roof of the grandest fashion house in the city.
> The Lost Sock was very clear.
-> end

== nine (recap)
[place backstage; music runway; Mara wears runway; Mara stands centre]
> Last time: Vivienne Voss called Mara in for her great show. Zadie is to wear the last dress.
Mara (worried): And somebody has cut every seam of it.

== culprit (recap)
[place backstage; music runway; Mara wears runway; Mara stands centre]
> The threads were cut, but the silk was spared. All the clues point one way.
Mara (sad): Vivienne did it herself.
