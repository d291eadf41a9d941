/*
 * Reads, updates and deletes the video introduction of a cleaner through a single server address,
 * with the HTTP method alone choosing the action. Updating and deleting return nothing, so a
 * caller that needs the resulting state has to fetch it again.
 */
import { http } from './http';

const address = '/api/3.0/marketplace-cleaner-profile/video-bio';

/**
 * Each field can be null, so callers must handle a missing status, address or rejection reason
 * separately.
 */
export type VideoBioAnswer = { video_bio_status: string | null; video_bio_url: string | null; video_bio_rejection_reason: string | null };

/** Returns the cleaner's introduction video and its review status. */
export async function fetchVideoBio(): Promise<VideoBioAnswer> {
  const { data } = await http.get<{ data: VideoBioAnswer }>(address, { answer: 'record', errorHandle: false });
  // The outer `data` is the response body and the inner one is the field in which the server wraps
  // the record.
  return data.data;
}

export async function saveVideoBioStatus(status: string): Promise<void> {
  // Sends the status alone; neither the video nor its address is part of this request.
  await http.put(address, { status }, { errorHandle: false });
}

export async function deleteVideoBio(): Promise<void> {
  await http.delete(address);
}
