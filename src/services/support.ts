import axios from 'axios';
import { intercomAccessToken } from '../utils/config';
import { logError } from '../utils/logError';

/** Identifies the cleaner to the support service. Doesn't use `http`, which would send the cleaner's access token along. */
export async function updateUser(email: string, name: string): Promise<void> {
  if (!intercomAccessToken) return;
  const headers = { Authorization: `Bearer ${intercomAccessToken}`, Accept: 'application/json', 'Content-Type': 'application/json' };
  await axios.post('https://api.intercom.io/users', { update_last_request_at: true, email, name }, { headers }).catch(logError);
}
