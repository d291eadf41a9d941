/*
 * Builds the scrolling project page with the bottom bar below it. Two sizes are known only after
 * layout: the height of the coloured band behind the header and the space under the details card.
 * Both start at 0, are set by `onLayout` callbacks and pass through `unlessCovered`, so a reported
 * 0 leaves the last real value in place.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ProjectTags } from '../../../components/ProjectTags';
import { ProjectTypeDisplay } from '../../../components/ProjectTypeDisplay';
import { themeColors } from '../../../utils/themeColors';
import { BottomBar } from './BottomBar';
import { ElementCards } from './ElementCards';
import { BoxHeaderInfoProperty, BoxHour, RotamintAssigneesCard } from './header';
import { useProjectDetails } from './useProjectDetails';

/** Ignores the height 0 that browsers report while another screen covers this one. The page would scroll up. */
const unlessCovered = (height: number) => (before: number) => height || before;

export function ProjectContent({ isGhostProject }: { isGhostProject: boolean }) {
  const details = useProjectDetails();
  // Top of the project type box plus half its height: at y 100 and height 60 the band is 130 high.
  // A later report of 0 keeps 130.
  const [containerHeight, setContainerHeight] = useState(0);
  // Follows the height of the bottom bar, which changes with its buttons, so the card keeps that
  // much space below it.
  const [detailsCardMarginBottom, setDetailsCardMarginBottom] = useState(0);

  return (
    <View style={styles.screen}>
      <View style={[styles.band, { height: containerHeight }]} />
      <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <BoxHeaderInfoProperty />
        {/* The header's colour continues behind the content, down to the middle of this box. */}
        <View
          style={styles.type}
          onLayout={({ nativeEvent: { layout } }) => setContainerHeight(unlessCovered(layout.y + layout.height / 2))}
        >
          <ProjectTypeDisplay {...details.projectTypeDisplayProps} />
          <BoxHour />
        </View>
        <ProjectTags {...details.ProjectTagsProps} />
        <RotamintAssigneesCard {...details.rotamintAssigneesCardProps} />
        <View style={[styles.card, { marginBottom: detailsCardMarginBottom }]}>
          <ElementCards details={details} />
        </View>
      </ScrollView>
      <BottomBar
        isGhostProject={isGhostProject}
        onLayout={({ nativeEvent }) => setDetailsCardMarginBottom(unlessCovered(nativeEvent.layout.height))}
      />
    </View>
  );
}

/**
 * `band` is positioned absolutely and rendered before the scroll view, so it lies behind the
 * content and takes no space. Its height is set inline.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.screen },
  band: { position: 'absolute', width: '100%', backgroundColor: themeColors.main },
  column: { padding: 10 },
  type: { marginBottom: 12 },
  card: { marginTop: 8, borderRadius: 4, backgroundColor: themeColors.white },
});
