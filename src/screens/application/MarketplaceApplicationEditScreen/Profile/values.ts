import { z } from 'zod';
import type { ContractorState } from '../../../../reducers/contractor';
import type { ApplicationPicture, ProfileRecord } from '../../../../services/application';
import { profileTexts } from '../../../../utils/requestedProfile';
import { ApplicationProfileSteps } from '../../../../utils/requirements/application';

/** What the profile's five steps collect, by the names that the platform has for it. All are texts. */
export type ProfileValues = Record<ApplicationPicture | 'bioDescription' | 'businessName' | 'website', string> &
  Record<'facebook' | 'instagram' | 'tiktok' | 'twitter', string> &
  Record<'firstName' | 'lastName' | 'selectedDay' | 'selectedMonth' | 'selectedYear', string> & {
    commitedViolence: 'true' | 'false';
    /** Nobody fills it in; the platform expects it. */
    PersonalInformation: '';
  };

/** What customers will read. It goes out only after the last step, and the photos before that may lead out of the app. */
export const keptTexts = profileTexts.omit({ firstName: true, lastName: true, bio: true }).extend({ bioDescription: z.string() }).partial();

type SocialNetworks = Pick<ContractorState, 'facebook' | 'instagram' | 'tiktok' | 'twitter'>;

const text = (value: string | number | null | undefined) => String(value ?? '');

/** What is stored already; the accounts of the social networks stand in the cleaner's own record. */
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

/** What stands before the first letter or digit goes, and of several blanks at the end all but the last. */
export const cleanBio = (bio: string) => bio.replace(/^[^\p{L}\p{N}]+/u, '').replace(/\s+(\s)$/, '$1');

export const gradeOf = (bio: string) => (bio.length >= GREAT_BIO ? 'great' : bio.length >= SHORTEST_BIO ? 'good' : 'bad');

/** Whether a step still lacks something that the application can't do without. */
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

/** The pictures of a step that are to be sent once one of them has been chosen anew: of an ID always both sides. */
export const picturesOf: Partial<Record<ApplicationProfileSteps, ApplicationPicture[]>> = {
  [ApplicationProfileSteps.PROFILE_PICTURE]: ['profilePicturePhoto'],
  [ApplicationProfileSteps.DOCUMENT]: ['frontId', 'backId'],
};
