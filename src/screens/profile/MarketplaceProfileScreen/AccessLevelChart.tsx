/*
 * Draws three columns side by side: markers, a coloured scale and the names of the levels. The
 * names are laid out first, and each reports its vertical middle through onLayout. The resulting
 * state update renders the chart again, with the markers and dashed lines moved to those
 * positions.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../components/DashedLine';
import { Gradient } from '../../../components/Gradient';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { ALL_LEVELS, cleanerLevelInformation } from '../../../utils/cleanerLevels';
import { themeColors } from '../../../utils/themeColors';
import { StateIcon } from './StateIcon';

/**
 * Half of it is subtracted from a level's middle to centre a marker there: a middle at 70 gives a
 * top of 55. The marker style must use the same height.
 */
const MARKER_HEIGHT = 30;

/** Scale of all access levels, on which the current and the previous one are marked. */
export function AccessLevelChart() {
  const t = useT();
  // The previous level and its date stay in the background until hasChanged allows them to be
  // shown.
  const { scoreLevel, scoreState, lastScoreMetricLevel, lastScoreMetricDate } = useAppSelector((state) => state.cleanerProfile);
  /** Distance from the top of the chart to the middle of each level's name. */
  const [middles, setMiddles] = useState<Readonly<Record<string, number>>>({});

  // Falls back to 0, the top of the chart, while the name hasn't been measured or the level is
  // unknown.
  const today = middles[scoreLevel ?? ''] ?? 0;
  const before = middles[lastScoreMetricLevel ?? ''] ?? 0;
  // Both conditions are needed: a state other than equal_state may come without a previous level,
  // and then there is no position to mark.
  const hasChanged = scoreState !== 'equal_state' && Boolean(lastScoreMetricLevel);
  // Prevents the markers from overlapping.
  const dateTop = before - MARKER_HEIGHT / 2 + (before === today ? 20 : 0);
  // The positions are measured in the column of names but used in the other two, so all three
  // columns must start at the same height. Each onLayout adds to the latest map, because several
  // names may report before the next render.
  return (
    <View style={styles.chart}>
      <View style={styles.markers}>
        <View style={[styles.marker, { top: today - MARKER_HEIGHT / 2 }]}>
          <StateIcon state={scoreState} />
          <BCText ml="4px" allowFontScaling={false} color="text" style={styles.regular}>
            {t('marketplaceProfile.today')}
          </BCText>
        </View>
        {hasChanged && (
          <View style={[styles.marker, { top: dateTop }]}>
            <BCText allowFontScaling={false} color={themeColors.gray}>
              {lastScoreMetricDate}
            </BCText>
          </View>
        )}
      </View>
      <View style={styles.scale}>
        <View style={[styles.reached, { top: today }]}>
          <Line color={themeColors.midGrey} />
          <Gradient colors={[themeColors.success, themeColors.white]} direction="down" style={styles.fill} />
        </View>
        {hasChanged && (
          <View style={[styles.reached, { top: before }]}>
            <Line color={themeColors.gray} />
          </View>
        )}
      </View>
      <View style={styles.levels}>
        {ALL_LEVELS.map((level) => (
          <BCText
            key={level}
            color="text"
            style={level === scoreLevel ? styles.current : styles.regular}
            onLayout={({ nativeEvent: { layout } }) => setMiddles((known) => ({ ...known, [level]: layout.y + layout.height / 2 }))}
          >
            {cleanerLevelInformation(t, level).name}
          </BCText>
        ))}
      </View>
    </View>
  );
}

/**
 * The length of 40 nearly fills the scale, which is 41 wide.
 */
const Line = ({ color }: { color: string }) => (
  <DashedLine dashLength={5} dashThickness={3} dashGap={1} dashColor={color} staticLineLength={40} />
);

/**
 * The reached style is fixed to the bottom and gets its top inline, so a higher level gives a
 * taller coloured area.
 */
const styles = StyleSheet.create({
  chart: { flexDirection: 'row', justifyContent: 'space-evenly', minHeight: 200, marginTop: 8 },
  markers: { width: '35%' },
  marker: { position: 'absolute', right: 10, height: MARKER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  scale: { width: 41, backgroundColor: themeColors.grey },
  reached: { position: 'absolute', bottom: 0, width: '100%' },
  fill: { flex: 1 },
  levels: { width: '50%', justifyContent: 'space-between', gap: 8, paddingLeft: 8 },
  current: { fontFamily: 'Muli-Bold', fontSize: 20, lineHeight: 25 },
  regular: { fontFamily: 'Lato-Regular', fontSize: 14 },
});
