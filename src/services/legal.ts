import { logError } from '../utils/logError';
import { http } from './http';

/** Whether the cleaner wants marketing messages by SMS; null when the platform doesn't tell. */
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

/** Never fails: what didn't arrive the platform asks again at the next start. */
export async function acceptTermsOfService(is_sms_marketing_enabled: boolean): Promise<void> {
  await http.post('/api/3.0/legal/accept-terms-of-service', { is_sms_marketing_enabled }).catch(logError);
}

/** The marketplace's own terms; they are asked for again in the same way. */
export async function acceptTermsAndConditions(): Promise<void> {
  await http.put('/api/3.0/marketplace/contractors/terms-of-service').catch(logError);
}
