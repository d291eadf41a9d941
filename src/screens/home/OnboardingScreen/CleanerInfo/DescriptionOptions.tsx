import { BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { NumericStepper } from '../../../../components/NumericStepper';
import { RadioButtons } from '../../../../components/RadioButtons';
import { useT } from '../../../../hooks/useT';
import { track } from '../../../../services/analytics';
import { signUpTestIds } from '../../../../utils/signUp';
import { themeColors } from '../../../../utils/themeColors';
import { CleanerInfoDescriptions, type CleanerInfoForm } from './cleanerInfoForm';
import { OnboardingCleanerInfoEvents } from './events';

const { INDEPENDENT_CLEANING_PROFESSIONAL, CLEANING_COMPANY_OWNER } = CleanerInfoDescriptions;

const options = [
  { label: 'onboarding.independentCleaningProfessional', value: INDEPENDENT_CLEANING_PROFESSIONAL },
  { label: 'onboarding.cleaningCompanyOwner', value: CLEANING_COMPANY_OWNER },
];

const limits = { isMinimal: true, min: 1, max: 9999 };

export function DescriptionOptions({ control }: { control: Control<CleanerInfoForm> }) {
  const t = useT();
  const description = useController({ control, name: 'description' });
  const teamSize = useController({ control, name: 'team_size' });
  const message = description.fieldState.error?.message;

  const choose = (value: number) => {
    track(OnboardingCleanerInfoEvents.ClickOnWhichDescribesYouBest);
    description.field.onChange(value);
  };
  return (
    <View style={styles.options}>
      <RadioButtons
        itemDirection="column"
        error={Boolean(message)}
        options={options.map(({ label, value }, index) => ({
          label: t(label),
          value: description.field.value === value,
          onPress: () => choose(value),
          testId: `${signUpTestIds.CLEANER_INFO_OPTION_BASE}-${index}`,
        }))}
      />
      {description.field.value === CLEANING_COMPANY_OWNER && (
        <View style={styles.row}>
          <BCText style={styles.text}>{t('onboarding.howManyCleaners')}</BCText>
          <NumericStepper
            numbersOnly
            value={teamSize.field.value}
            onValueChange={teamSize.field.onChange}
            hasMinMaxValue={limits}
            testIDPostfix={signUpTestIds.CLEANER_INFO_TEAM_SIZE}
          />
        </View>
      )}
      {message && (
        <View style={styles.row}>
          <Icon name="circle-xmark" size={12} color={themeColors.redError} />
          <View style={styles.text}>
            <BCErrorMessage show message={t(message)} />
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  options: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
