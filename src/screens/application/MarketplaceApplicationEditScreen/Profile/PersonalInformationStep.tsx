/*
 * Collects the names, the date of birth and the answer to a question about violence. It has no
 * state of its own: useWatch delivers the current values, and each edit returns through change,
 * which writes to the form and marks it dirty. The form stores the birth date as separate day,
 * month and year, so they are joined for the picker and its label and split again once a date is
 * picked.
 */
import { BCActionInput, BCDivider, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { Picker as DateTimePicker } from '../../../../components/DateTimePicker';
import { InfoText } from '../../../../components/InfoText';
import { RadioButtons } from '../../../../components/RadioButtons';
import { useT } from '../../../../hooks/useT';
import { dayjs, formatMomentDate, getTimezone } from '../../../../utils/date';
import { getDataFromSeparatedString, SplitData } from '../../../../utils/splitData';
import { ProfileIds as ids, setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { ErrorText } from './ErrorText';
import type { ProfileStepProps } from './step';
import type { ProfileValues } from './values';

/**
 * Each field is also the translation key for its label and placeholder, such as step3.firstName.
 */
const names = [
  { field: 'firstName', testId: ids.MARKETPLACE_APPLICATION_PROFILE_FIRST_NAME },
  { field: 'lastName', testId: ids.MARKETPLACE_APPLICATION_PROFILE_LAST_NAME },
] as const;

export function PersonalInformationStep({ control, change, hasTried }: ProfileStepProps) {
  const t = useT();
  const text = (key: string) => t(`marketplaceApplicationSetup.profile.step3.${key}`);
  // Called without names, useWatch follows the whole form but types the values as possibly
  // undefined. The cast relies on ProfileForm passing a full set of default values; a missing name
  // would break the trim below.
  const values = useWatch({ control }) as ProfileValues;
  const { selectedDay, selectedMonth, selectedYear, commitedViolence } = values;
  // Exactly 18 years back from now, so in 2030 the limit falls in 2012. It is the latest date
  // offered, and also where the picker starts while no date is chosen.
  const youngest = dayjs().subtract(18, 'year').toDate();
  // The year stands for the whole date: setBirthDate writes all three parts together, so without a
  // year there is nothing to join, and the label asks for a date instead.
  const birthDate = selectedYear ? getDataFromSeparatedString(selectedDay, selectedMonth, selectedYear) : undefined;

  const setBirthDate = (date: Date) => {
    const { day, month, year } = SplitData(date);
    change({ selectedDay: day, selectedMonth: month, selectedYear: year });
  };
  // The answer is stored as the string 'true' or 'false', not as a boolean. Any other value
  // matches neither option, so an unanswered question shows both as unselected, which a plain
  // false couldn't be told from.
  const answer = (value: 'true' | 'false', label: string, testId: string) => ({
    label,
    testId,
    value: commitedViolence === value,
    onPress: () => change({ commitedViolence: value }),
  });

  return (
    <>
      <BCText textStyle="title3">{text('title')}</BCText>
      {names.map(({ field, testId }) => (
        <BCTextInput
          key={field}
          label={text(field)}
          labelTextStyle="headline1"
          placeholder={text(field)}
          value={values[field]}
          onChangeText={(name) => change({ [field]: name })}
          error={hasTried && !values[field].trim()}
          errorMessage={t('fieldIsRequired')}
          {...setTestId(testId)}
        />
      ))}
      <View {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_DATE_OF_BIRTH_SELECTOR, false)}>
        <DateTimePicker
          dateOnly
          timezone={getTimezone()}
          datetime={birthDate ?? youngest}
          maximumDate={youngest}
          minimumDate={new Date(1900, 0, 1)}
          setterMethod={setBirthDate}
          renderCustomInput={({ openDateTimePicker }) => (
            <BCActionInput
              py="10px"
              onPress={openDateTimePicker}
              text={text('dateOfBirth')}
              endText={birthDate ? formatMomentDate(birthDate, 'MMM DD YYYY') : text('selectADate')}
              endTextLines={2}
            />
          )}
        />
      </View>
      {hasTried && !birthDate && <ErrorText text={text('selectADate')} />}
      <InfoText text={text('infoDateOfBirth')} />
      <BCDivider light m="0" />
      <BCText textStyle="headline1">{text('haveYouEverEnvolveInViolence')}</BCText>
      <InfoText text={text('infoHaveYouEverEnvolveInViolence')} generalColor={themeColors.blueInfoText} />
      <View {...setTestId(ids.MARKETPLACE_APPLICATION_PROFILE_HAVE_YOU_EVER_INVOLVE_IN_VIOLENCE, false)}>
        <RadioButtons
          direction="row"
          options={[
            answer('true', t('yes'), ids.MARKETPLACE_APPLICATION_PROFILE_HAVE_YOU_EVER_INVOLVE_IN_VIOLENCE_YES),
            answer('false', t('no'), ids.MARKETPLACE_APPLICATION_PROFILE_HAVE_YOU_EVER_INVOLVE_IN_VIOLENCE_NO),
          ]}
        />
      </View>
    </>
  );
}
