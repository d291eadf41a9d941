import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton } from '../../../components/RadioButton';
import { Selector } from '../../../components/Selector';
import { useT } from '../../../hooks/useT';
import { type Frequency, frequencies, type SettingItem } from '../../../services/notificationSettings';
import { ChoiceSheet } from '../ChoiceSheet';
import { CURRENT_ACTIVE, type UpdateValue } from './settings';

type Time = { field: 'startAt' | 'endAt'; caption?: string };

const timesOf: Readonly<Record<Frequency, readonly Time[]>> = {
  immediately: [],
  everyHour: [],
  every3Hours: [{ field: 'startAt', caption: 'startTimeSectionWithColon' }],
  twiceADay: [
    { field: 'startAt', caption: 'atWithColonFollowedWithTime' },
    { field: 'endAt', caption: 'andWithUppercaseAndColon' },
  ],
  onceADay: [{ field: 'startAt' }],
};

type CheckboxChooseHourOrDayProps = {
  options: NonNullable<SettingItem['notificationQuestion']>;
  parentElementKeyOnData: number;
  hours: string[];
  handleUpdateValue: UpdateValue;
};

/** Choice between immediate notifications about projects and summaries at chosen times. */
export function CheckboxChooseHourOrDay({ options, parentElementKeyOnData, hours, handleUpdateValue }: CheckboxChooseHourOrDayProps) {
  const t = useT();
  const [time, setTime] = useState<{ frequency: Frequency; field: Time['field'] }>({ frequency: 'onceADay', field: 'startAt' });
  const [isChoosing, setIsChoosing] = useState(false);
  const change = (frequency: Frequency, field: string, value: unknown) =>
    handleUpdateValue([parentElementKeyOnData, 'notificationQuestion', frequency], field, value);

  return (
    <View style={styles.block}>
      <BCText textStyle="title4">{t('notificationsSettings.whenDoYouWant.projectsAccepted')}</BCText>
      {frequencies.map((frequency) => {
        const option = options[frequency];
        if (!option) return null;
        const times = option.currentActive ? timesOf[frequency] : [];
        return (
          <View key={frequency} style={styles.option}>
            <RadioButton label={option.title} isSelected={option.currentActive} onPress={() => change(frequency, CURRENT_ACTIVE, true)} />
            {times.length > 0 && (
              <View style={styles.times}>
                {times.map(({ field, caption }) => (
                  <View key={field} style={styles.time}>
                    <Selector
                      title={caption && t(caption)}
                      text={option[field]}
                      onPress={() => {
                        setTime({ frequency, field });
                        setIsChoosing(true);
                      }}
                    />
                  </View>
                ))}
              </View>
            )}
          </View>
        );
      })}
      <ChoiceSheet
        isVisible={isChoosing}
        close={() => setIsChoosing(false)}
        title={t('chooseOneOptionWithColon')}
        choices={hours.map((hour) => ({ value: hour, text: hour }))}
        current={options[time.frequency]?.[time.field]}
        onConfirm={(hour) => change(time.frequency, time.field, hour)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 16 },
  option: { gap: 8 },
  times: { flexDirection: 'row', gap: 16, paddingLeft: 28 },
  time: { flex: 1 },
});
