import { BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { RadioButtons } from '../../../components/RadioButtons';
import { useT } from '../../../hooks/useT';
import type { ReviewQuestion } from '../../../services/customerReviews';
import { projectTypeNameOf } from '../../../utils/projectTypes';
import { themeColors } from '../../../utils/themeColors';
import { capitalize } from '../../../utils/wording';
import type { ReviewForm } from './useReviewForm';

type RegularQuestionProps = { question: ReviewQuestion; form: ReviewForm; customerName: string; projectTypeId?: number };

export function RegularQuestion({ question, form, customerName, projectTypeId }: RegularQuestionProps) {
  const t = useT();
  const { answer, selectQuestionOption, problem } = form;
  const textOf = (token: string) =>
    t(token.replace('my_customers_cleaner', 'CustomerReview'), { customerName, projectType: projectTypeNameOf(projectTypeId, t) });

  return (
    <View style={styles.column}>
      <BCText textStyle="headline1">{textOf(question.question_token)}</BCText>
      {question.options.map((option) => {
        const isChosen = option.id === answer?.selectedOptionId;
        const { additional_question_token: followUp } = option;
        const isOptional = !option.additional_question_required;
        return (
          <View key={option.id}>
            <RadioButtons
              options={[
                {
                  label: t(option.option_token.replace('general.general.', '')),
                  value: isChosen,
                  onPress: () => selectQuestionOption(option),
                },
              ]}
            />
            {isChosen && Boolean(option.additional_question) && followUp && (
              <FollowUp form={form} label={`${textOf(followUp)}${isOptional ? ` (${capitalize(t('optional'))})` : ''}`} />
            )}
          </View>
        );
      })}
      {problem === 'answer' && (
        <View style={styles.error}>
          <Icon name="circle-xmark" size={16} color={themeColors.red} />
          <BCText style={styles.errorText}>{t('CustomerReview.customer_reviews.questions.error')}</BCText>
        </View>
      )}
    </View>
  );
}

const LEAST_HEIGHT = 40;

function FollowUp({ form, label }: { form: ReviewForm; label: string }) {
  const t = useT();
  const [height, setHeight] = useState(LEAST_HEIGHT);
  return (
    <BCTextInput
      label={label}
      value={form.answer?.additionalAnswer ?? ''}
      onChangeText={form.setAdditionalAnswer}
      multiline
      height={height}
      onContentSizeChange={({ nativeEvent: { contentSize } }) => {
        // Browsers never report less than the field's own height.
        if (Platform.OS !== 'web' || contentSize.height > height) setHeight(Math.max(LEAST_HEIGHT, contentSize.height + 15));
      }}
      maxLength={500}
      showCounter
      submitBehavior="blurAndSubmit"
      error={form.problem === 'additionalAnswer'}
      errorMessage={t('yupErrors.required')}
    />
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  error: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  errorText: { flex: 1, color: themeColors.red },
});
