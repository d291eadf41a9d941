/*
 * Remembers by uid which videos were started or completed. A video without an entry hasn't been
 * started, and completion is final.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

export enum VideoStatus {
  /**
   * Zero is falsy, so compare with undefined to find out whether a video has an entry.
   */
  STARTED = 0,
  COMPLETED = 1,
}

export const setInteractiveVideoProgress = createAction('SET_INTERACTIVE_VIDEO_PROGRESS', (videoUid: string) => ({
  payload: { videoUid },
}));
export const setInteractiveVideoFinished = createAction('SET_INTERACTIVE_VIDEO_FINISHED', (uid: string) => ({ payload: { uid } }));

const initialState: { videos: Record<string, VideoStatus> } = { videos: {} };

export const interactiveVideos = createReducer(initialState, (on) => {
  on.addCase(setInteractiveVideoProgress, ({ videos }, { payload }) => {
    // Writes only if there is no entry, so COMPLETED isn't set back.
    videos[payload.videoUid] ??= VideoStatus.STARTED;
  });
  on.addCase(setInteractiveVideoFinished, ({ videos }, { payload }) => {
    videos[payload.uid] = VideoStatus.COMPLETED;
  });
});
