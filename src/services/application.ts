import { http } from './http';

/** Records that the cleaner keeps to the rules for work photos. */
export async function agreeToWorkPhotoRules(marketplace_application_id: number | null): Promise<void> {
  await http.post('/api/3.0/marketplace-application/agree-work-photos-guideline', { marketplace_application_id, agree_to_guideline: true });
}

/** The cleaner's application to the marketplace. */
export type MarketplaceApplication = {
  id: number;
  /** 1 to 5: how far the cleaner has come. */
  personal_information_step: number;
  /** 0 while the reviewers wait for changes, 1 while the cleaner waits for them. */
  personal_information_status: 0 | 1;
  revisions: { name: string; revision: string; completed_at?: string | null }[];
  references_approved_by_admin?: 0 | 1;
  application_denied?: boolean;
  picture_full_url?: string | null;
  agree_to_work_photos_guideline: boolean;
};

export async function fetchMarketplaceApplication(): Promise<MarketplaceApplication> {
  const { data } = await http.get<MarketplaceApplication>('/api/3.0/contractor/marketplace-application', { answer: 'record' });
  return data;
}
