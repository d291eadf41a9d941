import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import type { ProjectState } from '../../../reducers/project';
import { inZone } from '../../../utils/date';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

/** Height of the band at the top of the screen. The panel starts below it. */
export const HEADER_HEIGHT = 80;
const FOLDED = 35;

/** Panel with the project's details that unfolds over the cards. */
export function DetailsModal({ project }: { project: ProjectState }) {
  const t = useT();
  const { height } = useWindowDimensions();
  const [isUnfolded, setIsUnfolded] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  const panelHeight = progress.interpolate({ inputRange: [0, 1], outputRange: [FOLDED, height - HEADER_HEIGHT] });

  const move = (toValue: number, onEnd?: () => void) =>
    Animated.timing(progress, { toValue, duration: 300, useNativeDriver: false }).start(({ finished }) => finished && onEnd?.());
  const unfold = () => {
    setIsUnfolded(true);
    move(1);
  };

  return (
    <>
      {isUnfolded && (
        <Animated.View
          style={[styles.below, styles.shade, { height: height - HEADER_HEIGHT, opacity: Animated.multiply(progress, 0.5) }]}
        />
      )}
      <Animated.View style={[styles.below, styles.panel, !isUnfolded && styles.white, { height: panelHeight }]}>
        {isUnfolded ? (
          <ScrollView>
            <View style={[styles.box, styles.white]}>
              <Details project={project} />
              <TouchableOpacity
                {...setTestId('job-details-fold')}
                accessibilityRole="button"
                style={styles.arrow}
                onPress={() => move(0, () => setIsUnfolded(false))}
              >
                <Icon name="chevron-up" size={16} color={themeColors.text} />
              </TouchableOpacity>
            </View>
          </ScrollView>
        ) : (
          <TouchableOpacity {...setTestId('job-details-unfold')} accessibilityRole="button" style={styles.strip} onPress={unfold}>
            <BCText textStyle="caption">{t('editProjectInfo.header.details')}</BCText>
            <Icon name="chevron-down" size={16} color={themeColors.text} />
          </TouchableOpacity>
        )}
      </Animated.View>
    </>
  );
}

function Details({ project }: { project: ProjectState }) {
  const t = useT();
  const { projectId, propertyAddress, price, bedrooms, bathrooms, nextBookingDuration } = project;
  const text = (key: string, values?: Parameters<typeof t>[1]) => t(`editProjectInfo.detailsModal.${key}`, values);
  const date = useNextBookingDate(project);
  return (
    <>
      <BCText>{text('customer', { customer: project.propertyOwnerName })}</BCText>
      <BCText>{text('project', { id: projectId })}</BCText>
      <TimeRow label={text('requestedStart')} time={project.startTime} date={project.startDate} />
      <TimeRow label={text('requestedEnd')} time={project.endTime} date={project.endDate} />
      <BCDivider my="1" />
      <Fact icon="location-dot">{propertyAddress}</Fact>
      <BCDivider my="1" />
      {price ? (
        <>
          <Fact icon="credit-card">
            <BCText>
              {text('cleaningPrice')} <BCText textStyle="headline1">{price}</BCText>
            </BCText>
          </Fact>
          <BCDivider my="1" />
        </>
      ) : null}
      <View style={styles.row}>
        <Fact icon="bed">{text('bedrooms', { amount: bedrooms })}</Fact>
        <Fact icon="bath">{text('bathrooms', { amount: bathrooms })}</Fact>
      </View>
      <BCDivider my="1" />
      {nextBookingDuration ? (
        <>
          <Fact icon="clock">{t('projectDetailsScreen.nextGuest', { date, nextBookingDuration })}</Fact>
          <BCDivider my="1" />
        </>
      ) : null}
    </>
  );
}

function useNextBookingDate({ formattedNextBookingStart, nextBookingStart, propertyTimezone }: ProjectState) {
  const t = useT();
  const formatDate = useFormatDate();
  return formattedNextBookingStart || formatDate(inZone(nextBookingStart, propertyTimezone), t('projectDetailsScreen.nextGuestDateFormat'));
}

const TimeRow = ({ label, time, date }: { label: string; time: string | null; date: string | null }) => (
  <View style={styles.row}>
    <BCText>{label}</BCText>
    <BCText textStyle="caption">
      <BCText textStyle="headline1">{time}</BCText>, {date}
    </BCText>
  </View>
);

const Fact = ({ icon, children }: { icon: GlyphName; children: ReactNode }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={16} color={themeColors.midGrey} />
    <BCText style={styles.text}>{children}</BCText>
  </View>
);

const styles = StyleSheet.create({
  below: { position: 'absolute', top: HEADER_HEIGHT, width: '100%' },
  shade: { zIndex: 1, backgroundColor: themeColors.gray },
  panel: { zIndex: 2, overflow: 'hidden', borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
  white: { backgroundColor: themeColors.white },
  strip: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  box: { gap: 8, padding: 10, borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
  arrow: { alignItems: 'center', padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
