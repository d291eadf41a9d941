import { z } from 'zod';
import type { ContractorState } from '../../../../reducers/contractor';
import type { ApplicationPicture, ProfileRecord } from '../../../../services/application';
import { profileTexts } from '../../../../utils/requestedProfile';
import { ApplicationProfileSteps } from '../../../../utils/requirements/application';

/** Values of all five profile steps, as strings, with the server's field names. */
export type ProfileValues = Record<ApplicationPicture | 'bioDescription' | 'businessName' | 'website', string> &
  Record<'facebook' | 'instagram' | 'tiktok' | 'twitter', string> &
  Record<'firstName' | 'lastName' | 'selectedDay' | 'selectedMonth' | 'selectedYear', string> & {
    commitedViolence: 'true' | 'false';
    /** Always empty, but the server expects it. */
    PersonalInformation: '';
  };

/** Draft on the device, because Android may end the app while photos are chosen. Contains only texts that customers see. */
export const profileDraft = profileTexts
  .omit({ firstName: true, lastName: true, bio: true })
  .extend({ bioDescription: z.string() })
  .partial();

type SocialNetworks = Pick<ContractorState, 'facebook' | 'instagram' | 'tiktok' | 'twitter'>;

const text = (value: string | number | null | undefined) => String(value ?? '');

/** Returns the stored values. The social media accounts come from the cleaner's own record. */
export const startValues = (record: ProfileRecord, cleaner: SocialNetworks): ProfileValues => ({
  PersonalInformation: '',
  profilePicturePhoto: text(record.profilePicturePhoto),
  frontId: text(record.frontId),
  backId: text(record.backId),
  bioDescription: text(record.bio),
  businessName: text(record.businessName),
  website: text(record.website),
  facebook: text(cleaner.facebook),
  instagram: text(cleaner.instagram),
  tiktok: text(cleaner.tiktok),
  twitter: text(cleaner.twitter),
  firstName: text(record.firstName),
  lastName: text(record.lastName),
  selectedDay: text(record.selectedDay),
  selectedMonth: text(record.selectedMonth),
  selectedYear: text(record.selectedYear),
  commitedViolence: isYes(record.commitedViolence) ? 'true' : 'false',
});

const isYes = (answer: ProfileRecord['commitedViolence']) => [true, 1, '1', 'true'].includes(answer ?? false);

export const SHORTEST_BIO = 75;
const GREAT_BIO = 300;

/** Removes everything before the first letter or digit, and reduces several spaces at the end to one. */
export const cleanBio = (bio: string) => bio.replace(/^[^\p{L}\p{N}]+/u, '').replace(/\s+(\s)$/, '$1');

export const gradeOf = (bio: string) => (bio.length >= GREAT_BIO ? 'great' : bio.length >= SHORTEST_BIO ? 'good' : 'bad');

/** Whether a required value of the step is missing. */
export function isIncomplete(step: ApplicationProfileSteps, values: ProfileValues): boolean {
  switch (step) {
    case ApplicationProfileSteps.PROFILE_PICTURE:
      return !values.profilePicturePhoto;
    case ApplicationProfileSteps.BIO:
      return values.bioDescription.length < SHORTEST_BIO;
    case ApplicationProfileSteps.DOCUMENT:
      return !values.frontId || !values.backId;
    case ApplicationProfileSteps.PERSONAL_INFORMATION:
      return !values.firstName.trim() || !values.lastName.trim() || !values.selectedYear;
    default:
      return false;
  }
}

/** Pictures that are uploaded together when one of them has changed: always both sides of an ID. */
export const picturesOf: Partial<Record<ApplicationProfileSteps, ApplicationPicture[]>> = {
  [ApplicationProfileSteps.PROFILE_PICTURE]: ['profilePicturePhoto'],
  [ApplicationProfileSteps.DOCUMENT]: ['frontId', 'backId'],
};
