import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useCurrentLocale } from '../../../hooks/useCurrentLocale';
import { useT } from '../../../hooks/useT';
import { getFirstDayOfTheWeekOptions, getLanguageOptions, getUsesMilesOptions, getUsesMilitaryTimeOptions } from './options';
import { SettingSelector } from './SettingSelector';
import { editAccountTestIds as ids } from './testIds';
import type { AccountFormState } from './useAccountForm';

export function Preferences({ account: { form, change, errorOf } }: { account: AccountFormState }) {
  const t = useT();
  const locale = useCurrentLocale();
  const rows = [
    {
      field: 'language',
      title: 'preferencesSection.language.title',
      options: getLanguageOptions(),
      testId: ids.LANGUAGE_SELECTOR,
    },
    {
      field: 'usesMilitaryTime',
      title: 'accountSettings.userPreferences.timeFormat',
      options: getUsesMilitaryTimeOptions(),
      testId: ids.TIME_FORMAT_SELECTOR,
    },
    {
      field: 'firstDayOfWeek',
      title: 'preferencesSection.dayOfWeek.title',
      options: getFirstDayOfTheWeekOptions(locale),
      testId: ids.FIRST_DAY_OF_WEEK_SELECTOR,
    },
    {
      field: 'usesMiles',
      title: 'accountSettings.userPreferences.distanceUnit',
      options: getUsesMilesOptions(t),
      testId: ids.DISTANCE_UNIT_SELECTOR,
    },
  ] as const;

  return (
    <View accessible={false}>
      <BCText textStyle="headline1" mb="2">
        {t('accountSettings.userPreferences.title')}
      </BCText>
      {rows.map(({ field, title, options, testId }, i) => {
        const error = errorOf(field);
        return (
          <Fragment key={field}>
            {i > 0 && <BCDivider light my="0" />}
            <SettingSelector<string | number>
              title={t(title)}
              subtitle={t(title)}
              checkboxStyle="hide"
              options={options}
              value={form[field]}
              onChange={(value) => change(field, value)}
              error={Boolean(error)}
              errorMessage={error && t(error)}
              testId={testId}
            />
          </Fragment>
        );
      })}
    </View>
  );
}
