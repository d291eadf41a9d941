import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { SettingItem } from '../../../services/notificationSettings';
import { themeColors } from '../../../utils/themeColors';
import { Checkbox } from './Checkbox';
import { CheckboxChooseHourOrDay } from './CheckboxChooseHourOrDay';
import { CheckboxSubProjectType } from './CheckboxSubProjectType';
import { Row } from './Row';
import type { UpdateValue } from './settings';

type CheckboxProjectTypesProps = { data: SettingItem; hours: string[]; handleUpdateValue: UpdateValue };

/** A notification type with settings for each project type. */
export function CheckboxProjectTypes({ data, hours, handleUpdateValue }: CheckboxProjectTypesProps) {
  const t = useT();
  const [isExpanded, setIsExpanded] = useState(true);
  const { projectTypes, notificationQuestion, elementKeyOnData = 0, showBgGrey } = data;
  return (
    <View>
      <Checkbox data={data} handleUpdateValue={handleUpdateValue} />
      <Row isGrey={showBgGrey}>
        {isExpanded &&
          projectTypes?.map((projectType, position) => (
            <CheckboxSubProjectType
              key={projectType.key}
              projectType={projectType}
              change={(channel, value) => handleUpdateValue([elementKeyOnData, 'projectTypes', position], channel, value)}
            />
          ))}
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isExpanded}
          style={styles.toggle}
          onPress={() => setIsExpanded(!isExpanded)}
        >
          <BCText color={themeColors.main}>
            {t(`notificationsSettings.collapsibleButton.${isExpanded ? 'hideProjectTypes' : 'showProjectTypes'}`)}
          </BCText>
          <Icon name={isExpanded ? 'chevron-up' : 'chevron-down'} size={14} color={themeColors.main} />
        </TouchableOpacity>
        {notificationQuestion && (
          <CheckboxChooseHourOrDay
            options={notificationQuestion}
            parentElementKeyOnData={elementKeyOnData}
            hours={hours}
            handleUpdateValue={handleUpdateValue}
          />
        )}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({ toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 8, minHeight: 44 } });
