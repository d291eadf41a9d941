/*
 * Shows the photo grid in three situations: approved photos that can be removed, photos that wait
 * for review, and a grid without a press handler. The component is imported as Grid because this
 * module exports its own WorkPhotos.
 */
import { useState } from 'react';
import { WorkPhotos as Grid } from '../../src/components/WorkPhotos';
import type { WorkPhoto } from '../../src/services/contractor';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const approved: WorkPhoto[] = [
  { id: 1, photoUrl: plainPicture('#29C2AF') },
  { id: 2, photoUrl: plainPicture('#2298AC'), beforeUrl: plainPicture('#F57846') },
  { id: 3, photoUrl: plainPicture('#F9B954') },
  { id: 4, photoUrl: plainPicture('#1565C0') },
];

/**
 * The second entry has no id; it is the new photo that the sample's title speaks of.
 */
const waiting: WorkPhoto[] = [{ id: 5, photoUrl: plainPicture('#96D3B3') }, { photoUrl: plainPicture('#FBBCE8') }];

export function WorkPhotos() {
  // Removal filters this state and leaves approved untouched, so the last sample keeps its four
  // photos. The filter compares object identity, so Grid has to hand back the very item from the
  // list.
  const [photos, setPhotos] = useState(approved);
  return (
    <>
      <Sample title="Approved photos, one with a picture from before">
        <Grid approvedPhotos photosList={photos} handleIconPress={(item) => setPhotos(photos.filter((photo) => photo !== item))} />
      </Sample>
      <Sample title="Waiting for review: only a new photo can be removed">
        <Grid photosList={waiting} handleIconPress={() => {}} />
      </Sample>
      <Sample title="To look at">
        <Grid photosList={approved} />
      </Sample>
    </>
  );
}
