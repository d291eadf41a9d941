import { BCCard, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { type Dispatch, type SetStateAction, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { ProblemDraft } from '../../services/problems';
import { setTestId } from '../../utils/testIds';
import { ProblemPhotos } from './ProblemPhotos';
import { problemCreationScreenTestIds as ids } from './testIds';

export { draftOf, keptDraft, newDraft, typedIn } from './draft';
export { problemCreationScreenTestIds } from './testIds';

type ProjectProblemFormProps = {
  /** Stored by the caller, so that it outlives the form. */
  editedProblem: ProblemDraft;
  setEditedProblem: Dispatch<SetStateAction<ProblemDraft>>;
  /** Whether the problem already exists. Its description is then required. */
  isOnEditMode: boolean;
  /** Whether the cleaner has tried to save. */
  shouldShowErrors: boolean;
};

export function ProjectProblemForm({ editedProblem, setEditedProblem, isOnEditMode, shouldShowErrors }: ProjectProblemFormProps) {
  const t = useT();
  const { title, description, tags, images } = editedProblem;
  const descriptionField = useRef<TextInput>(null);
  const [hasLeftTitle, setHasLeftTitle] = useState(false);
  const change = (field: Partial<ProblemDraft>) => setEditedProblem((draft) => ({ ...draft, ...field }));

  return (
    <View accessible={false} style={styles.form}>
      <BCText color="gray">{t('problems.letYourHostKnow')}</BCText>
      <BCCard p="3">
        <BCTextInput
          doNotRenderLabel
          {...setTestId(ids.TITLE)}
          placeholder={t('problems.problemTitle')}
          maxLength={140}
          showCounter
          error={(hasLeftTitle || shouldShowErrors) && !title}
          errorMessage={t('yupErrors.required')}
          value={title}
          onChangeText={(text) => change({ title: text })}
          onEndEditing={() => setHasLeftTitle(true)}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => descriptionField.current?.focus()}
        />
        <BCTextInput
          doNotRenderLabel
          {...setTestId(ids.DESCRIPTION)}
          forwardRef={descriptionField}
          multiline
          height={200}
          placeholder={t('problems.describeYourProblem')}
          maxLength={500}
          showCounter
          error={isOnEditMode && shouldShowErrors && !description}
          errorMessage={t('yupErrors.required')}
          value={description}
          onChangeText={(text) => change({ description: text })}
        />
        <ProblemPhotos tags={tags} images={images} change={setEditedProblem} />
      </BCCard>
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: 8, padding: 16 } });
