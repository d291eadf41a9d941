import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ProjectTypesImage } from '../../../../components/ProjectTypesImage';
import { useT } from '../../../../hooks/useT';
import type { PaymentItem } from '../../../../services/payments';
import { PaymentLogTypeConstants } from '../../../../utils/payments';
import { getProjectTypeName } from '../../../../utils/projectTypes';
import { themeColors } from '../../../../utils/themeColors';
import { capitalize } from '../../../../utils/wording';

/** Returns the key of the type shown in the details. Tips have none. */
export function getDetailedTypeKey({ type, project_type }: Pick<PaymentItem, 'type' | 'project_type'>) {
  const { PROJECT, BONUS, REIMBURSEMENT } = PaymentLogTypeConstants;
  if (type === PROJECT.id) return project_type?.key;
  return [BONUS, REIMBURSEMENT].find(({ id }) => id === type)?.name;
}

export function DetailedType({ keyName, text }: { keyName?: string; text?: string }) {
  const t = useT();
  if (!keyName) return null;
  const name = getProjectTypeName(keyName, t) ?? text;
  return (
    <View style={styles.row}>
      <BCText>{t('withColon', { label: capitalize(t('type')) })}</BCText>
      <View style={styles.pill}>
        <View style={styles.circle}>
          <ProjectTypesImage type={keyName} size={12} />
        </View>
        {name && <BCText textStyle="body2">{name}</BCText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 4,
    paddingLeft: 4,
    paddingRight: 12,
    borderRadius: 16,
    backgroundColor: themeColors.grey,
  },
  circle: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: 'white' },
});
