import { BCSwitch, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { IconWithModal } from '../../../components/IconWithModal';
import { useT } from '../../../hooks/useT';
import type { SettingItem } from '../../../services/notificationSettings';
import { CheckboxSingleComponent } from './CheckboxSingleComponent';
import { Row } from './Row';
import type { UpdateValue } from './settings';

/** A notification type with an additional switch. */
export function CheckboxAndBigRadioButton({ data, handleUpdateValue }: { data: SettingItem; handleUpdateValue: UpdateValue }) {
  const t = useT();
  const { radioButtonValue = false, elementKeyOnData = 0 } = data;
  return (
    <Row isGrey={data.showBgGrey}>
      <IconWithModal textStyle="title4" text={data.title} titleModal={data.titleModal} descriptionModal={data.helpText} />
      <CheckboxSingleComponent data={data} handleUpdateValue={handleUpdateValue} />
      <View style={styles.line}>
        <BCText style={styles.label}>{data.titleRadioButton}</BCText>
        <BCText>{t(`toggleButtonState.${radioButtonValue ? 'enabledOn' : 'enabledOff'}`)}</BCText>
        <BCSwitch
          accessibilityLabel={data.titleRadioButton}
          value={radioButtonValue}
          onValueChange={(value) => handleUpdateValue(elementKeyOnData, 'radioButtonValue', value)}
        />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', alignItems: 'center', gap: 12 }, label: { flex: 1 } });
