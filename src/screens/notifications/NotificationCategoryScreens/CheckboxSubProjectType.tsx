import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ProjectTypesImage } from '../../../components/ProjectTypesImage';
import { useT } from '../../../hooks/useT';
import type { Channel, ProjectTypeSetting } from '../../../services/notificationSettings';
import { getProjectTypeName } from '../../../utils/projectTypes';
import { themeColors } from '../../../utils/themeColors';
import { ChannelBox } from './ChannelBox';
import { labels } from './CheckboxSingleComponent';

type CheckboxSubProjectTypeProps = { projectType: ProjectTypeSetting; change: (channel: Channel, value: boolean) => void };

export function CheckboxSubProjectType({ projectType, change }: CheckboxSubProjectTypeProps) {
  const t = useT();
  const name = getProjectTypeName(projectType.key, t) ?? t(`projectTypes.${projectType.key}`);
  return (
    <View style={styles.type}>
      <View style={styles.heading}>
        <View style={styles.disc}>
          <ProjectTypesImage type={projectType.key} size={10} />
        </View>
        <BCText>{name}</BCText>
      </View>
      <View style={styles.row}>
        {(['in_app', 'email', 'mobile'] as const).map((channel) => (
          <View key={channel} style={styles.cell}>
            <ChannelBox value={projectType[channel]} change={(value) => change(channel, value)} label={`${name}, ${t(labels[channel])}`} />
          </View>
        ))}
      </View>
      <BCDivider m="0" />
    </View>
  );
}

const styles = StyleSheet.create({
  type: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center', borderRadius: 12, backgroundColor: themeColors.grey },
  row: { flexDirection: 'row', marginHorizontal: -16 },
  cell: { flex: 1, alignItems: 'center' },
});
