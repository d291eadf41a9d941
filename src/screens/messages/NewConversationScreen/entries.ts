import type { ChatContact } from '../../../services/chat';
import { compareTexts } from '../../../utils/wording';

export type ContactEntry = ChatContact & { isFirstNameOfThatLetter: boolean };

/** By name, each letter's first one marked. Who has no name comes last, without a letter. */
export function sortContacts(contacts: readonly ChatContact[]): ContactEntry[] {
  const named = contacts.filter(({ full_name }) => full_name).sort((one, other) => compareTexts(nameOf(one), nameOf(other)));
  const nameless = contacts.filter(({ full_name }) => !full_name);
  return [
    ...named.map((contact, index) => ({ ...contact, isFirstNameOfThatLetter: letterOf(contact) !== letterOf(named[index - 1]) })),
    ...nameless.map((contact) => ({ ...contact, isFirstNameOfThatLetter: false })),
  ];
}

const nameOf = ({ full_name }: ChatContact) => full_name ?? '';

/** A sign of two halves stays whole. */
export const letterOf = (contact?: ChatContact) => [...(contact?.full_name ?? '')][0];
