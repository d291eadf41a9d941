import { BCButton, BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChangeBidTypeModal } from '../../../components/modals/ChangeBidTypeModal';
import { useT } from '../../../hooks/useT';
import type { ChargeType } from '../../../services/marketplace';
import { BID_TYPES } from '../../../utils/instantBids';
import { themeColors } from '../../../utils/themeColors';
import { NumberedCard } from './NumberedCard';

type BidTypeProps = { bidType: ChargeType; handleChangeBidType: (type: ChargeType) => void; disabled: boolean };

const types = [
  { type: BID_TYPES.FLAT, label: 'instantBidsSettings.card1.project' },
  { type: BID_TYPES.HOURLY, label: 'instantBidsSettings.card1.hourly' },
];

export function BidType({ bidType, handleChangeBidType, disabled }: BidTypeProps) {
  const t = useT();
  const [isAsking, setIsAsking] = useState(false);
  const isPerProject = bidType === BID_TYPES.FLAT;
  return (
    <NumberedCard sectionNumber={1} disabled={disabled}>
      <BCCard.Content p="3" pl="4" style={styles.content}>
        <BCText textStyle="title3">{t('instantBidsSettings.card1.title')}</BCText>
        <BCText color={themeColors.midGrey}>{t('instantBidsSettings.card1.body')}</BCText>
        <View role="radiogroup" style={styles.buttons}>
          {types.map(({ type, label }) => (
            <BCButton
              key={type}
              accessibilityRole="radio"
              aria-checked={type === bidType}
              thin
              px="2"
              outlined={type !== bidType}
              activeOpacity={disabled ? 1 : undefined}
              onPress={() => !disabled && type !== bidType && setIsAsking(true)}
              style={styles.button}
            >
              {t(label)}
            </BCButton>
          ))}
        </View>
      </BCCard.Content>
      <ChangeBidTypeModal
        show={isAsking}
        close={() => setIsAsking(false)}
        isPerProject={isPerProject}
        change={() => handleChangeBidType(isPerProject ? BID_TYPES.HOURLY : BID_TYPES.FLAT)}
        cancelLabel={t('buttons.cancel')}
        looks={{ change: { color: 'text' }, cancel: { color: 'main' } }}
      />
    </NumberedCard>
  );
}

const styles = StyleSheet.create({ content: { gap: 8 }, buttons: { flexDirection: 'row', gap: 8, marginTop: 8 }, button: { flex: 1 } });
