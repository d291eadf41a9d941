/*
 * Holds scripted chat messages as plain data, with one inner list for each job. Entries within a
 * list run in time order, so a consumer can append them as they come. Negative minutes lie before
 * the end of the job and positive ones after it: -70 is an hour and ten minutes before, 4 is four
 * minutes after. The third part of an entry is either a string or the attachment that `photo`
 * builds, so a reader has to tell them apart by type. No entry here sets the optional reply flag.
 */
import type { Attachment } from './conversation';

/** User ids. Maria is the demo cleaner. */
export const MARIA = 1007;
/**
 * Equals the `userId` that the customers' data derives for Olivia, 301 + 2000, and not her
 * customer `id` of 301. Changing one without the other would put her messages under an id that
 * isn't hers.
 */
export const OLIVIA = 2301;

/** Message: its author, and a text or photo. It may quote the message before it. */
export type Said = [by: number, said: string | Attachment, isReply?: boolean];

/**
 * Uses one name for both the path and the fallback text: `photo('Kitchen-Before')` gives
 * `/pictures/Kitchen-Before.png` with the fallback `Kitchen-Before`. The name goes into the path
 * unescaped, so it must be fit for a URL; the names below have hyphens where a space would be. It
 * must also leave out the extension, which is added here.
 */
export const photo = (name: string): Attachment => ({ type: 'image', image_url: `/pictures/${name}.png`, fallback: name });

/** What Maria and Olivia write on the days of Olivia's jobs, newest first. Times are in minutes from the end of the job. */
export const talks: [minutes: number, ...Said][][] = [
  [
    [-70, MARIA, 'Two light bulbs had burnt out. I bought new ones and sent you the receipt.'],
    [-52, OLIVIA, "Thank you! I've just accepted it."],
    [4, MARIA, 'All done, the keys are in the box.'],
    [31, OLIVIA, "It looks wonderful. I've added a little tip."],
  ],
  [
    [3, MARIA, 'The faucet in the bathroom has stopped dripping.'],
    [22, OLIVIA, "You're the best!"],
  ],
  [
    [-195, OLIVIA, 'Hi Maria! The guests left early, so you can start whenever you like.'],
    [-188, MARIA, "Great, I'm on my way."],
    [2, MARIA, photo('Bedroom')],
    [3, MARIA, 'Everything is ready for tonight.'],
    [17, OLIVIA, 'Perfect, thank you so much!'],
  ],
  [
    [-121, MARIA, 'The guests forgot a phone charger. Shall I leave it in the drawer?'],
    [-116, OLIVIA, "Yes, please. They'll ask for it, they always do 😄"],
    [5, MARIA, 'Done! The trash is out, too.'],
  ],
  [
    [-152, MARIA, photo('Kitchen-Before')],
    [-151, MARIA, 'Somebody had a big party here.'],
    [-140, OLIVIA, 'Oh no! Please take all the time you need.'],
    [1, MARIA, photo('Kitchen')],
    [2, MARIA, 'Good as new!'],
    [9, OLIVIA, "You're a magician."],
  ],
  [
    [-210, OLIVIA, 'The next guests are bringing a baby. Could you set up the crib today?'],
    [-201, MARIA, "Of course! I'll put it next to the big bed."],
    [6, MARIA, 'The crib is ready, and so is everything else.'],
    [44, OLIVIA, "That's so kind of you."],
  ],
  [
    [-158, MARIA, "I'm here, but the guests are still packing."],
    [-155, OLIVIA, "Sorry about that! I'll call them."],
    [-139, MARIA, "They've just left, all good."],
    [8, MARIA, 'And I still finished on time.'],
  ],
  [
    [1, MARIA, photo('Living-Room')],
    [12, OLIVIA, 'Lovely! The cushions look much better that way.'],
  ],
  [
    [-90, MARIA, "We're running low on coffee and dish soap."],
    [-71, OLIVIA, "Thanks for telling me, I'll order both today."],
    [4, MARIA, 'All clean and locked up.'],
  ],
  [
    [-230, OLIVIA, 'Just so you know: the elevator is out of order today.'],
    [-224, MARIA, 'Thanks for the warning. Who needs a gym?'],
    [7, MARIA, 'Finished, and all the laundry is downstairs.'],
  ],
  [
    [5, MARIA, "Ready! Only the sofa has a small stain that I couldn't get out."],
    [19, OLIVIA, "Don't worry, I'll have it cleaned."],
  ],
  [
    [58, OLIVIA, "The new guests say they've never seen such a clean bathroom!"],
    [66, MARIA, 'That makes my day, thank you.'],
  ],
  [
    [-177, MARIA, 'Hi Olivia! Is the code for the door still the same?'],
    [-171, OLIVIA, 'Yes, nothing has changed.'],
    [3, MARIA, 'Thanks. All done!'],
  ],
  [
    [2, MARIA, "Finished. I've washed the curtains as well."],
    [35, OLIVIA, 'I saw it in the photos. They look brand-new!'],
  ],
  [
    [-185, OLIVIA, 'A guest has lost an earring. Could you look under the bed?'],
    [-96, MARIA, "Found it! It's on the kitchen table now."],
    [-90, OLIVIA, "You've saved her vacation."],
  ],
  [
    [1, MARIA, photo('Balcony')],
    [2, MARIA, 'What a view today! Everything is ready.'],
    [15, OLIVIA, 'Now I want to stay there myself.'],
  ],
  [
    [-183, MARIA, "I'm on my way."],
    [4, MARIA, 'All set for the next guests.'],
    [50, OLIVIA, 'Thank you, Maria!'],
  ],
  [
    [-250, OLIVIA, 'Welcome back! How was your vacation?'],
    [-236, MARIA, "Wonderful, thank you. Now I'm ready to clean again!"],
    [3, MARIA, 'Done for today. See you soon!'],
  ],
];
