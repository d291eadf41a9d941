import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { SideIconCard } from '../../../components/SideIconCard';
import { useT } from '../../../hooks/useT';
import { CARD_STYLES, STATUS, TYPES } from '../../../utils/requirements/application';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { toSnakeCase } from '../../../utils/wording';
import type { ApplicationRow } from './rows';
import { marketplaceApplicationScreenTestIds as ids } from './testIds';

export function SetupRequirementCard({ row, open }: { row: ApplicationRow; open: () => void }) {
  const t = useT();
  const { type, status, title, subtitle, subtitleColor, description, mark } = row;
  if (status === STATUS.NON_APPLICABLE) return null;

  const isDone = status === STATUS.COMPLETED || status === STATUS.COMPLETED_WITHOUT_LABEL;
  const isClosed = status === STATUS.COMPLETED || status === STATUS.PENDING || type === TYPES.APPLICATION_REVIEW;
  const color = isDone ? themeColors.main : themeColors.midGrey;
  const { cardProps, iconContainerProps } = CARD_STYLES[status];
  const number = status !== STATUS.COMPLETED && typeof mark === 'number' ? mark : undefined;

  return (
    <SideIconCard
      style={styles.card}
      cardProps={cardProps}
      iconContainerProps={iconContainerProps}
      textOrderProps={number}
      iconProps={status === STATUS.COMPLETED || typeof mark === 'number' ? check : mark}
      onPress={isClosed ? undefined : open}
      {...setTestId(`${ids.LIST_CARD_BASE_ID}${toSnakeCase(title)}`, !isClosed)}
    >
      <View style={styles.titleRow}>
        <BCText textStyle="title4" style={[styles.title, isDone && styles.done]}>
          {title}
        </BCText>
        {status === STATUS.COMPLETED && (
          <BCText style={[styles.label, styles.done]}>{t('marketplaceAccountSetup.status.completed')}</BCText>
        )}
        {status === STATUS.HAS_REVISION && <BCText style={[styles.label, styles.toRevise]}>{t('toRevise')}</BCText>}
        {status === STATUS.PENDING && <Icon name="lock" size={12} color={themeColors.lightGreySecondary} />}
      </View>
      {subtitle && (
        <BCText textStyle={isDone ? 'caption2' : 'body2'} style={[styles.subtitle, { color: subtitleColor ?? color }]}>
          {subtitle}
        </BCText>
      )}
      <BCText textStyle="body2" style={{ color }}>
        {description}
      </BCText>
      {type === TYPES.AFTER_WORK_REFERENCES && (
        <BCButton thin mt="10px" onPress={open} {...setTestId(ids.ADD_MORE_REFERENCES_CARD_BUTTON)}>
          {t('addMoreReferences')}
        </BCButton>
      )}
    </SideIconCard>
  );
}

const check = { name: 'check', size: 18, color: themeColors.white } as const;

const styles = StyleSheet.create({
  card: { marginTop: 16, marginBottom: 5 },
  // Wraps, so that the status moves below a title that is one long word.
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { flex: 1 },
  // Colours are set as styles, because a named `textStyle` overrides the `color` prop.
  done: { color: themeColors.main },
  toRevise: { color: themeColors.orangeCard },
  label: { fontSize: 12, fontFamily: 'Lato-Bold' },
  subtitle: { fontFamily: 'Lato-Bold' },
});
