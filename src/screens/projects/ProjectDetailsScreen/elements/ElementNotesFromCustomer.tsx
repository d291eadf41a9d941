/*
 * Shows the text of `propertyDescription` as the notes from the customer, and renders nothing at
 * all when it is missing or empty.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { TextElement } from './frame';

export type ElementNotesFromCustomerProps = Pick<ProjectState, 'propertyDescription'>;

export function ElementNotesFromCustomer({ propertyDescription }: ElementNotesFromCustomerProps) {
  const t = useT();
  if (!propertyDescription) return null;
  return (
    <TextElement icon="note-sticky" title={t('projectCard.notesFromCustomer')}>
      <BCText>{propertyDescription}</BCText>
    </TextElement>
  );
}
