/*
 * Lays out tabs, chips, avatars and a fade from the shared component library, with variants next
 * to each other for comparison. One list of tabs feeds every BCTab, whole or cut with slice. The
 * only state kept here belongs to the fade.
 */
import { BCAvatar, BCButton, BCChip, BCContainer, BCTab, BCText, Fade } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const picture = { uri: plainPicture('orange') };

/**
 * The entries cover a counter above zero, a counter of zero and no counter. The cuts below rely on
 * this order: slice(0, 2) gives Offers and Accepted, slice(1, 2) gives Accepted alone.
 */
const tabs = [
  { name: 'Offers', counter: 3, render: () => <BCText>Three new offers</BCText> },
  { name: 'Accepted', counter: 0, render: () => <BCText>Nothing accepted yet</BCText> },
  { name: 'Bids that wait for an answer', render: () => <BCText>Two bids</BCText> },
];

export function TabsAndAvatars() {
  // Serves as the key of Fade. A press changes it, from 0 to 1 for example, and React then
  // discards the old Fade and mounts a new one, which starts from the beginning. Without the key,
  // the same instance would stay mounted.
  const [times, setTimes] = useState(0);
  return (
    <>
      <Sample title="Tabs: as wide as their names, evenly wide, a single one">
        <BCTab items={tabs} />
        <View style={styles.gap} />
        <BCTab items={tabs.slice(0, 2)} evenTabs hideHeaderBorder indexToStart={1} />
        <View style={styles.gap} />
        <BCTab items={tabs.slice(1, 2)} />
      </Sample>
      <Sample title="Tabs on a coloured ground">
        <BCContainer bg="main">
          <BCTab items={tabs.slice(0, 2)} evenTabs invertedColors hideHeaderBorder />
        </BCContainer>
      </Sample>
      <Sample title="Chips: filled, outlined, long">
        <View style={styles.row}>
          <BCChip>Brindlecove</BCChip>
          <BCChip variant="danger">Late</BCChip>
          <BCChip outlined>New</BCChip>
          <BCChip variant="secondary">A cleaning that the customer has moved to another day</BCChip>
        </View>
      </Sample>
      <Sample title="Avatars: picture, initials, border, tile, neither name nor picture">
        <View style={styles.row}>
          <BCAvatar size={64} source={picture} name="Ana Braga" />
          <BCAvatar size={64} name="ana maria braga" />
          <BCAvatar size={40} name="Ana Braga" showBorder borderColor="#29C2AF" />
          <BCAvatar size={40} source={picture} tile />
          <BCAvatar size={40} />
        </View>
      </Sample>
      <Sample title="Fade">
        <BCButton thin onPress={() => setTimes(times + 1)}>
          Show again
        </BCButton>
        <Fade key={times}>
          <BCText mt={2}>Fades in and rises</BCText>
        </Fade>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  gap: { height: 24 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
