import type { Control } from 'react-hook-form';
import type { ApplicationPicture } from '../../../../services/application';
import type { ProfileValues } from './values';

/** What each of the profile's steps works with. */
export type ProfileStepProps = {
  control: Control<ProfileValues>;
  change: (changes: Partial<ProfileValues>) => void;
  choosePicture: (type: ApplicationPicture, uri: string) => void;
  /** The cleaner wanted to go on, and something was missing. */
  hasTried: boolean;
  setIsAnalyzing: (isAnalyzing: boolean) => void;
};
