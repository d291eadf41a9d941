import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, View } from 'react-native';
import { PhotoStrip } from '../../../components/PhotoStrip';
import { TextCollapsible } from '../../../components/TextCollapsible';
import { useT } from '../../../hooks/useT';
import type { SelectedProblemState } from '../../../reducers/selectedProblem';
import { problemTitle, reportedAt } from '../../../utils/problems';
import { setTestId } from '../../../utils/testIds';
import { projectProblemDetailsScreenTestIds as ids } from './testIds';

export function ProblemDetailsCard({ problem }: { problem: SelectedProblemState }) {
  const t = useT();
  const { isInventory, description, createdAt, property, project, tags } = problem;
  const photos = (tags ?? []).map(({ value }) => ({ key: value, uri: value }));
  return (
    <BCCard p="3" style={styles.card}>
      <BCText {...setTestId(ids.PROBLEM_TITLE)} textStyle="title3">
        {problemTitle(t, problem)}
      </BCText>
      <Fact icon="clock" size={16} text={reportedAt(createdAt?.time, createdAt?.formattedDateDay)} />
      {property?.alias ? <Fact icon="location-pin" text={property.alias} /> : null}
      {project?.id ? <Fact icon="calendar" text={`Project #${project.id}`} /> : null}
      <PhotoStrip photos={photos} photoTestId={ids.PROBLEM_PHOTO} />
      {!isInventory && description ? <TextCollapsible text={description} maxLimitText={150} /> : null}
    </BCCard>
  );
}

const Fact = ({ icon, size = 18, text }: { icon: GlyphName; size?: number; text: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={size} color={grey} style={styles.icon} />
    <BCText style={styles.text}>{text}</BCText>
  </View>
);

const grey = '#707070';

const styles = StyleSheet.create({
  card: { gap: 10 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 20, textAlign: 'center' },
  text: { flex: 1, color: grey },
});
