/*
 * Shows the project's `notes` through `ParsedText` rather than as plain text, and renders nothing
 * when there are none.
 */
import { ParsedText } from '../../../../components/ParsedText';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { TextElement } from './frame';

export type ElementNotesToCustomerProps = Pick<ProjectState, 'notes'>;

export function ElementNotesToCustomer({ notes }: ElementNotesToCustomerProps) {
  const t = useT();
  if (!notes) return null;
  return (
    <TextElement icon="note-sticky" title={t('editProjectScreen.projectIssues.leaveTheHostANote')}>
      <ParsedText>{notes}</ParsedText>
    </TextElement>
  );
}
