import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ProjectTypesImage } from '../../../components/ProjectTypesImage';
import type { FirstProjectReminder } from '../../../services/reminders';
import { themeColors } from '../../../utils/themeColors';
import { fullName } from '../../../utils/wording';

export const ProjectCard = ({ project, customer }: FirstProjectReminder) => (
  <View style={styles.card}>
    <View style={[styles.strip, { backgroundColor: project.property.color ?? themeColors.main }]} />
    <View style={styles.panel}>
      <BCText textStyle="headline1">{project.property.alias}</BCText>
      <View style={styles.row}>
        <View style={styles.start}>
          <BCText textStyle="body2">{`#${project.id}`}</BCText>
          {project.projectType && (
            <View style={styles.type}>
              <ProjectTypesImage type={project.projectType.key} size={12} />
            </View>
          )}
        </View>
        <BCText textStyle="body2">{project.formattedStartDate}</BCText>
      </View>
      <View style={styles.row}>
        <BCText textStyle="body2" style={styles.name}>
          {fullName(customer.firstName, customer.lastName)}
        </BCText>
        <BCText textStyle="body2">{project.startTime}</BCText>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignSelf: 'stretch' },
  strip: { width: 12, borderTopLeftRadius: 5, borderBottomLeftRadius: 5 },
  panel: {
    flex: 1,
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderTopRightRadius: 5,
    borderBottomRightRadius: 5,
    borderColor: themeColors.line,
    backgroundColor: themeColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  start: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  type: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: themeColors.grey,
  },
  name: { flexShrink: 1 },
});
