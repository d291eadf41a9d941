/*
 * Draws a project row for the home screen in two variants, accepted assignment and open request.
 * Both share one layout and differ in the pill, the background and the `isAssignment` value handed
 * to the details screen. Date and time are derived from the property's timezone.
 */
import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GenericPill } from '../../../../../components/GenericPill';
import { ProjectTypesImage } from '../../../../../components/ProjectTypesImage';
import { useFormatDate } from '../../../../../hooks/useFormatDate';
import { useT } from '../../../../../hooks/useT';
import { useAppSelector } from '../../../../../reducers/store';
import type { HomeProject } from '../../../../../services/home';
import { inZone } from '../../../../../utils/date';
import { navigate } from '../../../../../utils/navigation';
import { homeScreenTestIds, setTestId } from '../../../../../utils/testIds';
import { themeColors } from '../../../../../utils/themeColors';

type RowProps = { item: HomeProject };

/**
 * The variants are separate components because a list takes a component that receives just `item`.
 * Defined at module level, they keep their identity between renders, so rows aren't remounted.
 */
export const AcceptedRow = ({ item }: RowProps) => <Project isAssignment project={item} />;

export const RequestRow = ({ item }: RowProps) => <Project isAssignment={false} project={item} />;

/**
 * `id` and `projectId` are different values. The first identifies the row in the test id and is
 * sent as `itemId`, while the second is the number shown to the user.
 */
function Project({ project, isAssignment }: { project: HomeProject; isAssignment: boolean }) {
  const t = useT();
  const formatDate = useFormatDate();
  const usesMilitaryTime = useAppSelector((state) => state.contractor.usesMilitaryTime);
  const { id, projectId, date, propertyTimezone, propertyImageUrl, propertyAlias, projectType, propertyOwnerName } = project;
  // Date and time below are both formatted from this one value. Formatting one of them from the
  // raw `date` could show a day that doesn't fit the time, for instance when the property is past
  // midnight and the phone is not.
  const start = inZone(date, propertyTimezone);
  // `isAssignment` goes along with both ids, so the details screen is told which variant was
  // pressed.
  const open = () => navigate({ stack: 'ProjectsStack', screen: 'ProjectDetailsScreen' }, { itemId: id, projectId, isAssignment });

  // A start at ten past three in the afternoon reads 15:10 with `HH:mm`, whatever the locale. `LT`
  // follows the locale, so US English gives 3:10 PM. The type badge is left out when `projectType`
  // is missing.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.row, !isAssignment && styles.request]}
      onPress={open}
      {...setTestId(`${homeScreenTestIds.PROJECT_CARD_BASE_ID}-${id}`)}
    >
      <BCAvatar size={64} source={{ uri: propertyImageUrl }} name={propertyAlias} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <BCText textStyle="title4" style={styles.left}>
            {propertyAlias}
          </BCText>
          {!isAssignment && <GenericPill thin mt={0} title={` ${t('projectsScreen.request')} `} />}
        </View>
        <View style={styles.line}>
          <View style={styles.number}>
            <BCText textStyle="body2">{`#${projectId}`}</BCText>
            {projectType && (
              <View style={styles.type}>
                <ProjectTypesImage type={projectType.key} size={9} />
              </View>
            )}
          </View>
          <BCText textStyle="body2" style={styles.right}>
            {formatDate(start, t('dateFormats.shortWithYear'))}
          </BCText>
        </View>
        <View style={styles.line}>
          <BCText textStyle="body2" style={styles.left}>
            {propertyOwnerName}
          </BCText>
          <BCText textStyle="body2" style={styles.right}>
            {formatDate(start, usesMilitaryTime ? 'HH:mm' : 'LT')}
          </BCText>
        </View>
      </View>
    </TouchableOpacity>
  );
}

/**
 * In `request`, the margin of -8 and the padding of 8 cancel out: the background reaches 8 further
 * on each side, while the content stays aligned with accepted rows. Changing one requires changing
 * the other. In `type`, a radius of 8 on a 16 by 16 box makes a circle. `left` shrinks and `right`
 * doesn't, so a long alias or owner name gives way to the date and time.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  request: { marginHorizontal: -8, paddingHorizontal: 8, paddingVertical: 4, backgroundColor: themeColors.solitudeBlue },
  lines: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  left: { flexShrink: 1 },
  right: { flexShrink: 0 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  type: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center', borderRadius: 8, backgroundColor: themeColors.grey },
});
