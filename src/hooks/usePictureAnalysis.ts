/*
 * Has a picture analyzed and keeps the resulting warnings, reporting start and end through
 * `updateLoading`. A call overtaken by a newer one changes neither once its answer arrives.
 */
import { useState } from 'react';
import { analyzePicture } from '../services/pictureAnalysis';
import { newestWins } from '../utils/latest';
import { logError } from '../utils/logError';
import { getImageWarnings } from '../utils/media/imageWarnings';

/** Checks the cleaner's profile picture for problems. Only the result for the latest picture counts. */
export function usePictureAnalysis(updateLoading: (isAnalyzing: boolean) => void) {
  const [imageWarnings, setImageWarnings] = useState<string[]>([]);
  // Kept in state so that calls from different renders share one sequence and can overtake each
  // other.
  const [start] = useState(newestWins);

  const analyzeImage = async (uri: string) => {
    const isNewest = start();
    updateLoading(true);
    setImageWarnings([]);
    try {
      const analysis = await analyzePicture(uri);
      if (isNewest()) setImageWarnings(getImageWarnings(analysis));
    } catch (error) {
      console.warn('failed to analyze marketplace image');
      logError(error);
    }
    // Reached after a failure too, which leaves the warnings empty.
    if (isNewest()) updateLoading(false);
  };

  return { imageWarnings, analyzeImage };
}
