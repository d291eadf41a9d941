import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import type { InstantBidsSettings, TemplateOption } from '../../../services/instantBids';
import { CHARGE_TYPES } from '../../../utils/instantBids';
import { formatMoney } from '../../../utils/money';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { accentOf, SettingsCard } from './SettingsCard';
import { baseCleaningFeeCardTestIds as ids } from './testIds';
import { unitLabel } from './unitLabel';

type BaseCleaningFeeCardProps = {
  templates?: NonNullable<InstantBidsSettings['settings']>['templates'];
  templateOptions?: TemplateOption[];
  chargeType?: number;
  bidsEnabled: boolean;
  currency: string;
};

export function BaseCleaningFeeCard({ templates = [], templateOptions = [], chargeType, bidsEnabled, currency }: BaseCleaningFeeCardProps) {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();
  const accent = accentOf(bidsEnabled);
  const projectType = t(`instantBidsSettings.card1.${chargeType === CHARGE_TYPES.HOURLY ? 'hourly' : 'project'}`);
  const money = (amount: number) => `${currency} ${formatMoney(amount)}`;
  const explain = () => openModal({ description: t('marketplaceFlow.bidding.feeTooltip'), close: closeModal });

  return (
    <SettingsCard title={t('instantBidsMainScreen.title')} bidsEnabled={bidsEnabled}>
      {templateOptions.map((option, index) => {
        const cleaningFee = Number(templates.find(({ template_option }) => template_option.id === option.id)?.amount ?? 0);
        const isBidOn = cleaningFee > 0;
        return (
          <View key={option.id} style={[styles.block, index % 2 === 1 && styles.grey]}>
            <Line caption={t('instantBidsMainScreen.unit')}>
              {isBidOn && <Icon name="circle-bolt" size={16} color={accent} />}
              <BCText color={isBidOn ? accent : 'text'} textAlign="right" style={styles.shrinking}>
                {unitLabel(t, option)}
              </BCText>
            </Line>
            <Line caption={t('instantBidsSettings.card2.feeTitle')}>
              <BCText textAlign="right" style={styles.shrinking}>
                {isBidOn ? `${money(cleaningFee)} ${projectType}` : t('instantBidsSettings.card2.notBidding')}
              </BCText>
            </Line>
            <Line
              caption={t('instantBidsSettings.card2.recieveTitle')}
              icon={
                <TouchableOpacity accessibilityRole="button" hitSlop={14} onPress={explain} {...setTestId(`${ids.QUESTION_ICON}-${index}`)}>
                  <Icon name="circle-question" size={14} color={themeColors.gray} />
                </TouchableOpacity>
              }
            >
              {isBidOn && (
                <BCText color={accent} textAlign="right" style={styles.shrinking}>
                  {money(cleaningFee * 0.95)} {projectType}
                </BCText>
              )}
            </Line>
          </View>
        );
      })}
    </SettingsCard>
  );
}

const Line = ({ caption, icon, children }: { caption: string; icon?: ReactNode; children: ReactNode }) => (
  <View style={styles.line}>
    <View style={styles.caption}>
      <BCText textStyle="body2">{caption}</BCText>
      {icon}
    </View>
    <View style={styles.value}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  grey: { backgroundColor: themeColors.lightGrey },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  shrinking: { flexShrink: 1 },
});
