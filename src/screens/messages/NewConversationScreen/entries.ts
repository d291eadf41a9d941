import type { ChatContact } from '../../../services/chat';
import { compareTexts } from '../../../utils/wording';

export type ContactEntry = ChatContact & { isFirstNameOfThatLetter: boolean };

/** Sorts the contacts by name and marks the first one of each letter. Contacts without a name come last. */
export function sortContacts(contacts: readonly ChatContact[]): ContactEntry[] {
  const named = contacts.filter(({ full_name }) => full_name).sort((one, other) => compareTexts(nameOf(one), nameOf(other)));
  const nameless = contacts.filter(({ full_name }) => !full_name);
  return [
    ...named.map((contact, index) => ({ ...contact, isFirstNameOfThatLetter: letterOf(contact) !== letterOf(named[index - 1]) })),
    ...nameless.map((contact) => ({ ...contact, isFirstNameOfThatLetter: false })),
  ];
}

const nameOf = ({ full_name }: ChatContact) => full_name ?? '';

/** Returns the first letter. Splits by code points, so that a surrogate pair, e.g. an emoji, stays whole. */
export const letterOf = (contact?: ChatContact) => [...(contact?.full_name ?? '')][0];
