import { BCSwitch, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { enableAutoAssign } from '../../../../actions/customers';
import { useT } from '../../../../hooks/useT';
import { useAppDispatch } from '../../../../reducers/store';
import type { Customer } from '../../../../services/customers';
import { setTestId } from '../../../../utils/testIds';
import { myCustomersScreenTestIds as ids } from '../testIds';

/** Lets the customer assign projects without asking the cleaner. */
export function AutoAssign({ customer: { id, can_force_assign }, index }: { customer: Customer; index: number }) {
  const t = useT();
  const dispatch = useAppDispatch();
  return (
    <View style={styles.row}>
      <BCSwitch
        testID={`${ids.TOGGLE_FORCE_ASSIGN_SWITCH_PREFIX}-${index}`}
        value={can_force_assign}
        onValueChange={(isEnabled) => dispatch(enableAutoAssign(id, isEnabled))}
      />
      <View style={styles.text}>
        <BCText {...setTestId(`${ids.TOGGLE_FORCE_ASSIGN_LABEL_PREFIX}-${index}`)}>
          {t(`myCustomersScreen.${can_force_assign ? 'enabled' : 'disabled'}`)}
        </BCText>
        <BCText textStyle="body2">{t('myCustomersScreen.allowDirectAssignText')}</BCText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  text: { flex: 1 },
});
