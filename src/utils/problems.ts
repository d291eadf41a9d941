import type { Translate } from './translation';

type Titled = { isInventory?: boolean | null; title: string | null; description: string | null };

/** Returns the title of a problem. For an item that is running out, this is a sentence with its name, which is in `description`. */
export const problemTitle = (t: Translate, { isInventory, title, description }: Titled) =>
  isInventory ? t('problemsFlow.customerInventoryProblems.problemTitle', { itemName: description }) : (title ?? '');

/** Returns when a problem was reported: "9:00 AM · Thu, Mar 5". */
export const reportedAt = (time?: string | null, day?: string | null) => `${time ?? ''} · ${day ?? ''}`;
