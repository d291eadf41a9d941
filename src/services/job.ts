import type { Coordinates } from '../platform/location';
import { logError } from '../utils/logError';
import { type ErrorHandling, http, path } from './http';
import type { ProjectAnswer } from './projects';

/** Photo or video of a job: stored on the server, or, with only a `uri`, still being uploaded. */
export type Media = {
  id?: number;
  url?: string;
  uri?: string;
  type?: 'image' | 'video';
  thumbnail?: string | null;
  video_thumbnail?: string | null;
  video_duration?: number | null;
};

export type StoredMedia = Media & { id: number; url: string };

export type ChecklistItemRecord = {
  id: number;
  description: string | null;
  checked: 0 | 1 | boolean;
  comment: string | null;
  image_required: 0 | 1;
  note_required: 0 | 1;
  is_subtitle: 0 | 1;
  is_highlighted: 0 | 1;
  photo_url?: string | null;
  cleanerImages?: Media[];
};

/** `quantity` is a count (a text if it was typed), a level from "full" to "empty", or null until it is reported. */
export type InventoryItem = { id: number; name: string; tracking_type: string; quantity: number | string | null };

export type KeyAvailability = {
  isAvailable: boolean;
  lastUser: string;
  storeData: KeyStore;
};

export type KeyStore = { storeName: string; storeStreetAddress: string; storeLatitude: number; storeLongitude: number };

/** Starts an assignment and returns it. */
export async function updateProjectStart(assignmentId: number): Promise<ProjectAnswer> {
  const { data } = await http.post<ProjectAnswer>(path`/api/3.0/contractors/assignments/${assignmentId}/update-start/?2`, undefined, {
    answer: 'record',
  });
  return data;
}

/** Sends the position at the start. Never rejects, because the job has already started. */
export const updateProjectLocationStart = (assignmentId: number, position: Coordinates) =>
  sendPosition(path`/api/3.0/contractors/assignments/${assignmentId}/update-start-location`, position);

export const updateProjectLocationCompleted = (assignmentId: number, position: Coordinates) =>
  sendPosition(path`/api/3.0/contractors/assignments/${assignmentId}/update-completed-location`, position);

async function sendPosition(url: string, { latitude, longitude }: Coordinates): Promise<void> {
  await http.post(url, { latitude, longitude }, { errorHandle: false }).catch(logError);
}

export async function saveNotes(assignmentId: number, notes: string): Promise<void> {
  await http.post(path`/api/3.0/contractors/assignments/${assignmentId}/notes`, { notes });
}

/** Working time of a completed job. All times are in UTC. */
export type Completion = {
  startTime: string;
  endTime: string;
  capturedEndTime: string;
  changeReason?: string;
  checklistCompletedOnMobileApp: boolean;
};

export async function completeAssignment(assignmentId: number, completion: Completion): Promise<void> {
  const url = path`/api/1.0/contractors/complete-assignment/${assignmentId}`;
  await http.post(url, { completedOnWebApp: false, ...completion }, { errorHandle: false });
}

/** Sends the quantities in a property's inventory. The items are sent back with all their fields. */
export async function sendInventoryReport(projectId: number, items: InventoryItem[], config: ErrorHandling): Promise<void> {
  await http.post(path`/api/3.0/accounts/inventories/reports/${projectId}`, { items }, config);
}

/** Returns whether the key of a listing is in its KeyNest store. */
export async function fetchKeyAvailability(listingId: number | string, integrationKey: string): Promise<KeyAvailability> {
  const url = path`/api/3.0/property-access/availability/KEYNEST/${listingId}`;
  const { data } = await http.get<KeyAvailability>(url, { params: { integrationKey }, errorHandle: false, answer: 'record' });
  return data;
}
