import type { Control } from 'react-hook-form';
import type { ApplicationPicture } from '../../../../services/application';
import type { ProfileValues } from './values';

export type ProfileStepProps = {
  control: Control<ProfileValues>;
  change: (changes: Partial<ProfileValues>) => void;
  choosePicture: (type: ApplicationPicture, uri: string) => void;
  /** Whether the cleaner has tried to continue although a required value was missing. */
  hasTried: boolean;
  setIsAnalyzing: (isAnalyzing: boolean) => void;
};
