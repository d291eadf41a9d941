import type { Translate } from './translation';

type Titled = { isInventory?: boolean | null; title: string | null; description: string | null };

/** What a problem is called: for an item that is running out, whose name stands in the description, a sentence about it. */
export const problemTitle = (t: Translate, { isInventory, title, description }: Titled) =>
  isInventory ? t('problemsFlow.customerInventoryProblems.problemTitle', { itemName: description }) : (title ?? '');

/** When a problem was reported: "9:00 AM · Thu, Mar 5". */
export const reportedAt = (time?: string | null, day?: string | null) => `${time ?? ''} · ${day ?? ''}`;
