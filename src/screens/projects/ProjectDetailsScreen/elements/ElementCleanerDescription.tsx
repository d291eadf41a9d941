/*
 * Shows the description written in `cleanerDescription` under its own title, and renders nothing
 * at all when that text is missing or empty.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { TextElement } from './frame';

export type ElementCleanerDescriptionProps = Pick<ProjectState, 'cleanerDescription'>;

export function ElementCleanerDescription({ cleanerDescription }: ElementCleanerDescriptionProps) {
  const t = useT();
  if (!cleanerDescription) return null;
  return (
    <TextElement icon="rectangle-list" title={t('projectCard.notesToCustomer')}>
      <BCText>{cleanerDescription}</BCText>
    </TextElement>
  );
}
