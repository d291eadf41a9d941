import { appendFile } from '../platform/formFile';
import type { ServiceAreaData } from '../reducers/serviceAreaMKTApplication';
import { sendOnce } from '../utils/sendOnce';
import { toSnakeCase } from '../utils/wording';
import { type ErrorHandling, http, path } from './http';

export async function agreeToWorkPhotoRules(marketplace_application_id: number | null): Promise<void> {
  await http.post('/api/3.0/marketplace-application/agree-work-photos-guideline', { marketplace_application_id, agree_to_guideline: true });
}

/** Change that the reviewers have requested. */
export type Revision = {
  name: 'UPDATE_PROFILE_PICTURE' | 'UPDATE_PHOTO_ID' | 'UPDATE_SHORT_BIO' | (string & {});
  /** The reviewers' explanation. */
  revision: string;
  /** Empty until the cleaner has made the change. */
  completed_at?: string | null;
};

export type MarketplaceApplication = {
  id: number;
  /** The current step, from 1 to 5. */
  personal_information_step: number;
  /** 0 while the reviewers wait for changes or more references, otherwise 1. */
  personal_information_status: 0 | 1;
  revisions?: Revision[] | null;
  references_approved_by_admin?: 0 | 1;
  application_denied?: boolean;
  picture_full_url?: string | null;
  agree_to_work_photos_guideline: boolean;
};

export async function fetchMarketplaceApplication(config?: ErrorHandling): Promise<MarketplaceApplication> {
  const { data } = await http.get<MarketplaceApplication>('/api/3.0/contractor/marketplace-application', { answer: 'record', ...config });
  return data;
}

const steps = '/api/3.0/marketplace-application/personal-information';
/** The screen of each step shows its own error messages. */
const quietly = { errorHandle: false };

export type CleaningExperience = { vr_experience: boolean; years_of_experience: number | string };

export async function saveCleaningExperience(experience: CleaningExperience): Promise<void> {
  await http.post(`${steps}/step1`, experience, quietly);
}

export async function saveServiceArea(area: ServiceAreaData): Promise<void> {
  await http.post(`${steps}/step2`, area, quietly);
}

/** Stored values of the profile step. The pictures are URLs. */
export type ProfileRecord = {
  profilePicturePhoto?: string | null;
  frontId?: string | null;
  backId?: string | null;
  bio?: string | null;
  businessName?: string | null;
  website?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  selectedDay?: string | number | null;
  selectedMonth?: string | number | null;
  selectedYear?: string | number | null;
  commitedViolence?: string | boolean | number | null;
};

export async function fetchProfileStep(): Promise<ProfileRecord> {
  const { data } = await http.get<{ data?: ProfileRecord | null }>(`${steps}/step3`, { answer: 'record' });
  return data.data ?? {};
}

const countOpen = (revisions: readonly Revision[] | null | undefined) =>
  (revisions ?? []).filter(({ completed_at }) => !completed_at).length;

/** Saves the profile step. Each save completes one of the requested revisions, so a duplicate would complete the next one. */
export async function saveProfileStep(values: Readonly<Record<string, string | null>>, revisions: readonly Revision[]): Promise<void> {
  const isAnswered = async () => countOpen((await fetchMarketplaceApplication(quietly)).revisions) < countOpen(revisions);
  await sendOnce(`profile step ${JSON.stringify(values)}`, () => http.post(`${steps}/step3`, values, quietly), isAnswered);
}

export type ApplicationPicture = 'profilePicturePhoto' | 'frontId' | 'backId';

const PICTURE_TIMEOUT = 2 * 60 * 1000;

/** Uploads a picture from this device, or one that is already stored. Returns whether the server accepted it. */
export async function uploadApplicationPicture(uri: string, type: ApplicationPicture): Promise<boolean> {
  const form = new FormData();
  form.append('type', type);
  await appendFile(form, 'image', { uri, name: `${type}.jpg`, type: 'image/jpg' });
  const { status } = await http.postForm(`${steps}/upload-picture`, form, { ...quietly, timeout: PICTURE_TIMEOUT });
  return status === 204;
}

export type ReferenceEntry = {
  contactName: string;
  /** Phone number or e-mail address that the request is sent to. */
  contactInformation: string;
  contactType: 'phone' | 'email';
  customerEmail: string;
  customerPhoneNumber: string;
  reviewText: string;
  type: { label: string; value: string; testId: string };
  ddd: { countryCode: string; countryCallingCode: string[] };
};

/** Asks former customers for a reference, each only once. The server expects an object with the entries' positions as keys. */
export async function requestReferences(references: Readonly<Record<string, ReferenceEntry>>): Promise<void> {
  const contacts = Object.values(references).map(({ contactInformation }) => contactInformation);
  const send = () => http.post('/api/3.0/marketplace-application/references', { references: inSnakeCase(references) }, quietly);
  const areAsked = async () => {
    const asked = (await fetchReferenceRequests(quietly)).map(({ contactInformation }) => contactInformation);
    return contacts.every((contact) => asked.includes(contact));
  };
  await sendOnce(`references of ${contacts.join()}`, send, areAsked, references);
}

const inSnakeCase = (value: unknown): unknown =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? Object.fromEntries(Object.entries(value).map(([key, inner]) => [toSnakeCase(key), inSnakeCase(inner)]))
    : value;

export type ReferenceRequest = { id: number; contactName: string; contactInformation: string; isCompleted: boolean };

type ReferenceRequestAnswer = { id: number; contact_name: string; contact_information: string; completed: 0 | 1 };

export async function fetchReferenceRequests(config?: ErrorHandling): Promise<ReferenceRequest[]> {
  // Without requests, the response may be empty.
  const { data } = await http.get<{ data?: { items?: ReferenceRequestAnswer[] | null } } | null>('/api/3.0/contractor-references', config);
  return (data?.data?.items ?? []).map(({ id, contact_name, contact_information, completed }) => ({
    id,
    contactName: contact_name,
    contactInformation: contact_information,
    isCompleted: completed === 1,
  }));
}

export async function remindReference(id: number): Promise<void> {
  await http.get(path`/api/3.0/marketplace-application/remind-reference/${id}`);
}

export async function deleteReferenceRequest(id: number): Promise<void> {
  await http.delete(path`/api/3.0/contractor-references/${id}`);
}

/** Accepts the agreement between marketplace cleaners and Zelmo. */
export async function agreeToApplicationTerms(): Promise<void> {
  await http.post('/api/3.0/contractors/agree-to-application-terms');
}
