import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { navigate } from '../../../../utils/navigation';
import { themeColors } from '../../../../utils/themeColors';
import { fullName } from '../../../../utils/wording';
import { PhotoAvatar } from './PhotoAvatar';

export type RotamintAssigneesCardProps = {
  /** Number of names that are shown until the cleaner expands the list. */
  limit: number;
  hasAssigness: boolean;
};

/** People to whom the job is assigned in Rotamint, the sibling scheduling app. */
export function RotamintAssigneesCard({ limit, hasAssigness }: RotamintAssigneesCardProps) {
  const t = useT();
  const assignees = useAppSelector((state) => state.project.rotamint_project_assignees);
  const [isExpanded, setIsExpanded] = useState(false);
  if (!hasAssigness) return null;

  const getAssigneesAsString = () => {
    const names = assignees.slice(0, isExpanded ? undefined : limit).map(({ first_name, last_name }) => fullName(first_name, last_name));
    const last = names.length > 1 ? ` ${t('and')} ${names.pop()}` : '';
    return names.join(', ') + last;
  };

  return (
    <BCCard style={styles.card}>
      <View style={styles.row}>
        <Icon name="user-check" size={14} color={themeColors.gray} />
        <BCText textStyle="smallText">{t('withColon', { label: t('projectDetailsScreen.assignedTo') })}</BCText>
      </View>
      <View style={styles.row}>
        <PhotoAvatar assignee={assignees[0]} />
        {assignees.length > 1 && (
          <View style={styles.crew}>
            <Icon name="users" size={12} color={themeColors.white} />
          </View>
        )}
        <View style={styles.names}>
          <BCText textStyle="smallText" style={styles.bold}>
            {getAssigneesAsString()}
          </BCText>
          {assignees.length > limit && (
            <TouchableOpacity accessibilityRole="button" hitSlop={14} onPress={() => setIsExpanded(!isExpanded)}>
              <BCText textStyle="smallText" color="main" textAlign="right">
                {isExpanded
                  ? t('rotamintAssigneesCard.showLess')
                  : t('rotamintAssigneesCard.andMore', { number: assignees.length - limit })}
              </BCText>
            </TouchableOpacity>
          )}
        </View>
        <TouchableOpacity
          accessibilityLabel={t('assignFromRotamint.title')}
          accessibilityRole="button"
          hitSlop={{ top: 14, right: 14, bottom: 14, left: 6 }}
          onPress={() => navigate('AssignFromRotamintScreen')}
        >
          <Icon name="pencil" size={12} color={themeColors.gray} />
        </TouchableOpacity>
      </View>
    </BCCard>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: themeColors.rotamintMain,
    backgroundColor: themeColors.rotamintSecondary,
    boxShadow: 'none',
    elevation: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  crew: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors.rotamintMain,
  },
  names: { flex: 1 },
  bold: { fontFamily: 'Lato-Bold' },
});
