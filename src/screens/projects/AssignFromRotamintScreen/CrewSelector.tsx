import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { RotamintCrew } from '../../../services/rotamint';
import { themeColors } from '../../../utils/themeColors';
import { SelectionCard } from './SelectionCard';

type CrewSelectorProps = { options: RotamintCrew[]; selected: number[]; setSelected: (ids: number[]) => void; companyName: string };

export function CrewSelector({ options, companyName, ...selection }: CrewSelectorProps) {
  const t = useT();
  if (options.length === 0) {
    return (
      <View style={styles.empty}>
        <Icon name="users-regular" size={50} color={themeColors.gray} />
        <BCText textStyle="title3" textAlign="center">
          {t('assignFromRotamint.noCrewsAvailable')}
        </BCText>
        <BCText textAlign="center">{t('assignFromRotamint.youNeedToCreateCrews', { company_name: companyName })}</BCText>
      </View>
    );
  }
  return <SelectionCard {...selection} options={options.map(({ id, name }) => ({ id, name, picture: crewBadge }))} />;
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  badge: {
    width: 35,
    height: 35,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors.rotamintMain,
  },
});

const crewBadge = (
  <View style={styles.badge}>
    <Icon name="users" size={16} color={themeColors.white} />
  </View>
);
