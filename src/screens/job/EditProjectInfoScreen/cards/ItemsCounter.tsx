import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '../../../../components/Gradient';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

type ItemsCounterProps = { count: number; maxAmount: number; error: boolean; required: boolean };

export function ItemsCounter({ count, maxAmount, error, required }: ItemsCounterProps) {
  const t = useT();
  const completed = Math.min(100, (100 * count) / maxAmount);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <BCText textStyle="title2">
            <BCText textStyle="title2" style={styles.count}>
              {count}
            </BCText>
            /{maxAmount}
          </BCText>
          <BCText textStyle="body2">{t('editProjectInfo.cards.itemsChecked')}</BCText>
        </View>
        {required && <Icon name="triangle-exclamation" size={16} color={error ? themeColors.red : themeColors.text} />}
      </View>
      <View style={styles.track}>
        <Gradient
          direction="upRight"
          colors={[themeColors.main, themeColors.secondary]}
          style={{ width: `${completed}%`, height: '100%' }}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginLeft: '25%' },
  texts: { flexShrink: 1 },
  count: { color: themeColors.main },
  track: { width: '100%', height: 5, overflow: 'hidden', borderRadius: 3, backgroundColor: 'rgba(153, 153, 153, 0.5)' },
});
