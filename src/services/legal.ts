import { logError } from '../utils/logError';
import { http } from './http';

export type SMSMarketingStatus = { data: { is_sms_marketing_enabled: boolean } };

const legalService = {
  async getSMSMarketingStatus(): Promise<SMSMarketingStatus | null> {
    return http.get<SMSMarketingStatus>('/api/3.0/legal/sms-marketing').then(
      ({ data }) => data,
      (error) => {
        logError(error);
        return null;
      },
    );
  },

  async updateSMSMarketingStatus(is_sms_marketing_enabled: boolean): Promise<void> {
    try {
      await http.post('/api/3.0/legal/update-sms-marketing', { is_sms_marketing_enabled });
    } catch (error) {
      logError(error);
      throw error;
    }
  },

  /** Never fails: the platform asks for the terms again at the next start. */
  async acceptTermsOfService(is_sms_marketing_enabled: boolean): Promise<void> {
    await http.post('/api/3.0/legal/accept-terms-of-service', { is_sms_marketing_enabled }).catch(logError);
  },
};

/** The terms of service, and whether the cleaner wants marketing messages by SMS. */
export const LegalService = () => legalService;
