import { logError } from '../utils/logError';
import { http } from './http';

/** Returns whether the cleaner wants marketing messages by SMS, or null if that can't be loaded. */
export async function getSMSMarketingStatus(): Promise<boolean | null> {
  try {
    const { data } = await http.get<{ data: { is_sms_marketing_enabled: boolean } }>('/api/3.0/legal/sms-marketing', { answer: 'record' });
    return data.data.is_sms_marketing_enabled;
  } catch (error) {
    logError(error);
    return null;
  }
}

export async function updateSMSMarketingStatus(is_sms_marketing_enabled: boolean): Promise<void> {
  try {
    await http.post('/api/3.0/legal/update-sms-marketing', { is_sms_marketing_enabled });
  } catch (error) {
    logError(error);
    throw error;
  }
}

/** Never rejects: after a failure, the app asks again at the next start. */
export async function acceptTermsOfService(is_sms_marketing_enabled: boolean): Promise<void> {
  await http.post('/api/3.0/legal/accept-terms-of-service', { is_sms_marketing_enabled }).catch(logError);
}

/** Accepts the marketplace's own terms. Never rejects, for the same reason. */
export async function acceptTermsAndConditions(): Promise<void> {
  await http.put('/api/3.0/marketplace/contractors/terms-of-service').catch(logError);
}
