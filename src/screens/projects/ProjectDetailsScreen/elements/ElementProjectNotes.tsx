/*
 * Shows the notes about the job first and the property's description second, under one heading.
 * Both texts share a translation key, and the second one gets `showButtonRule` only if there are
 * no notes above it.
 */
import { StyleSheet } from 'react-native';
import { GetServerTranslation } from '../../../../components/GetServerTranslation';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { TextElement } from './frame';

export type ElementProjectNotesProps = Pick<ProjectState, 'projectNotes' | 'propertyDescription' | 'projectId'>;

/** The customer's notes about the job and the property. One button translates both. */
export function ElementProjectNotes({ projectNotes, propertyDescription, projectId }: ElementProjectNotesProps) {
  const t = useT();
  // One non-empty text is enough. Without this check the heading would stand above nothing.
  if (!projectId || !(projectNotes || propertyDescription)) return null;
  // The id keeps projects apart: project 5 gives `elementProjectNotes_5`.
  const masterKey = `elementProjectNotes_${projectId}`;
  return (
    <TextElement icon="rectangle-list" title={t('projectCard.notesFromCustomer')}>
      <GetServerTranslation masterKey={masterKey} text={projectNotes} buttonPosition="top" />
      <GetServerTranslation
        masterKey={masterKey}
        text={propertyDescription}
        buttonPosition="top"
        showButtonRule={!projectNotes}
        textNativeStyled={projectNotes && styles.second}
      />
    </TextElement>
  );
}

const styles = StyleSheet.create({ second: { marginTop: 12 } });
