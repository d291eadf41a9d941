/*
 * Runs the profile steps over one shared form: the step prop picks the page, and each page reads
 * and writes the values held here. Pressing the button trims the bio, checks the step, and uploads
 * its pictures if one was newly chosen. On the last or a revised step it also sends the remaining
 * values and calls handleGetContractor. Only after a successful save is the event tracked and the
 * user moved on. Until then, unsaved edits are offered to useUnsavedChangesGuard as a draft.
 */
import { StepGuard } from '@brcv/brindlecove-shared-react/StepGuard';
import { type ComponentType, useState } from 'react';
import { useForm } from 'react-hook-form';
import { Keyboard, StyleSheet, View } from 'react-native';
import { BottomButtonNext } from '../../../../components/BottomButtonNext';
import { PROGRESS_BAR_HEIGHT, ProgressBar } from '../../../../components/ProgressBar';
import { useContractor } from '../../../../hooks/useContractor';
import { useT } from '../../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../../hooks/useUnsavedChangesGuard';
import { useAppDispatch } from '../../../../reducers/store';
import { track } from '../../../../services/analytics';
import { type ApplicationPicture, type Revision, saveProfileStep, uploadApplicationPicture } from '../../../../services/application';
import { changesOf } from '../../../../utils/changes';
import { logError } from '../../../../utils/logError';
import { readRequestError } from '../../../../utils/requestError';
import { ApplicationProfileSteps, revisionSteps } from '../../../../utils/requirements/application';
import { ProfileIds } from '../../../../utils/testIds';
import { StepScreen } from '../StepScreen';
import { useStepSave } from '../useStepSave';
import { BioStep } from './BioStep';
import { BusinessInformationStep } from './BusinessInformationStep';
import { DocumentStep } from './DocumentStep';
import { PersonalInformationStep } from './PersonalInformationStep';
import { ProfilePictureStep } from './ProfilePictureStep';
import { RevisionInfoBox } from './RevisionInfoBox';
import type { ProfileStepProps } from './step';
import { isIncomplete, type ProfileValues, picturesOf, profileDraft } from './values';

type ProfileFormProps = {
  step: ApplicationProfileSteps;
  /**
   * Called after a step in the middle; parentNextStep takes its place after the last step or a
   * revised one.
   */
  goOn: () => void;
  parentNextStep: () => void;
  /** Values that are already stored on the server. */
  start: ProfileValues;
  revisions: readonly Revision[];
};

/** Form shared by the steps of the profile. Pictures are uploaded with their step, all other values with the last one. */
export function ProfileForm({ step, goOn, parentNextStep, start, revisions }: ProfileFormProps) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { handleGetContractor } = useContractor();
  const { isSaving, save } = useStepSave();
  const { control, getValues, setValue, formState } = useForm({ defaultValues: start });
  // Pictures picked since this form was mounted. A type may occur twice, which does no harm
  // because the list is only searched with includes.
  const [chosen, setChosen] = useState<ApplicationPicture[]>([]);
  const [isAnalyzing, setIsAnalyzing] = useState(false);
  // Remembers the step rather than a flag, so errors shown on one step don't appear on the next.
  const [triedStep, setTriedStep] = useState<ApplicationProfileSteps>();

  const { Step, event, next } = steps[step];
  // The latest revision that is still open and belongs to this step. Completed ones don't put the
  // form into review mode.
  const ownRevision = revisions.findLast(({ name, completed_at }) => !completed_at && revisionSteps[name] === step);
  const isReviewing = ownRevision !== undefined;
  // A revised step is sent by itself, so it counts as the last one wherever it stands in the
  // order.
  const isLast = isReviewing || step === ApplicationProfileSteps.PERSONAL_INFORMATION;

  const change = (changes: Partial<ProfileValues>) => {
    // Without shouldDirty, setValue would leave isDirty false and the guard below wouldn't notice
    // the change.
    for (const [name, value] of Object.entries(changes)) setValue(name as keyof ProfileValues, value, { shouldDirty: true });
  };
  // A revised step needs its own draft: saving it sends the whole form, and the common draft may contain texts of hidden steps.
  const draftName = isReviewing ? `revised_step_${step}` : 'application_profile';
  useUnsavedChangesGuard(formState.isDirty, {
    name: draftName,
    schema: profileDraft,
    // Only differences from the stored values go into the draft. Restoring them through change
    // marks the form dirty again.
    read: () => changesOf(getValues(), start),
    restore: change,
  });

  // Dispatched, because the store drops it after a log-out. Otherwise the remaining pictures would go into the next cleaner's application.
  const upload = (picture: ApplicationPicture) => dispatch(() => uploadApplicationPicture(getValues(picture), picture));
  const sendPictures = async () => {
    const pictures = picturesOf[step] ?? [];
    // Leaves when the step has no pictures or none was newly chosen. One new picture is enough to
    // send all of the step's: with a new frontId, backId goes along too.
    if (!pictures.some((picture) => chosen.includes(picture))) return;
    for (const picture of pictures) {
      const isTaken = await upload(picture).catch((error) => {
        // A newly chosen picture must arrive, and an error that readRequestError recognizes counts
        // as a real failure. Both stop the save.
        if (chosen.includes(picture) || readRequestError(error)) throw error;
        // Skip an unchanged picture that the browser isn't allowed to read. The server already has it.
        logError(error);
        return true;
      });
      // Throwing here also keeps the texts from being sent after a refused picture.
      if (!isTaken) throw new Error(`The platform didn't take the ${picture}`);
    }
  };

  const handleShouldGoNextStep = async () => {
    // It may cover the message about a missing value.
    Keyboard.dismiss();
    // Written back before the check, so that a bio of mere spaces counts as empty and the trimmed
    // text is what gets saved.
    change({ bioDescription: getValues('bioDescription').trim() });
    const current = getValues();
    if (isIncomplete(step, current)) return setTriedStep(step);

    // The order matters: pictures go first, so a failed upload ends the save before the texts are
    // sent, and handleGetContractor runs only once they are stored. A step in the middle stops
    // after its pictures, and its other values wait in the form.
    const isDone = await save(async () => {
      await sendPictures();
      if (!isLast) return undefined;
      // The pictures are taken out because they have their own upload; everything else in the form
      // is sent, including values from other steps.
      const { profilePicturePhoto, frontId, backId, ...texts } = current;
      await saveProfileStep(texts, revisions);
      await handleGetContractor();
      return t('marketplaceApplicationSetup.requestsText.requestSuccess', { number: '3' });
    });
    // After a failed save the user stays on the step, with the entries still in the form.
    if (!isDone) return;
    track(`Marketplace Application - ${event} Success`);
    isLast ? parentNextStep() : goOn();
  };

  const title = isReviewing ? 'buttons.sendForRevision' : next;
  return (
    <StepGuard step={step} style={styles.screen}>
      <View style={styles.bar}>
        <ProgressBar currentStep={step} totalSteps={Object.keys(steps).length} />
      </View>
      <StepScreen
        key={step}
        // Changes made while the step is being saved would never be sent.
        isLocked={isSaving && (isLast || step in picturesOf)}
        button={
          <BottomButtonNext
            testId={ProfileIds.NEXT_BUTTON}
            title={t(title)}
            isSubmitting={isSaving || isAnalyzing}
            onButtonPress={handleShouldGoNextStep}
          />
        }
      >
        <RevisionInfoBox revision={ownRevision ?? revisions.at(-1)} />
        <Step
          control={control}
          change={change}
          choosePicture={(type, uri) => {
            change({ [type]: uri });
            // Noted in addition to the form value, since a uri alone doesn't tell a new picture
            // from one the server already has.
            setChosen((pictures) => [...pictures, type]);
          }}
          hasTried={triedStep === step}
          setIsAnalyzing={setIsAnalyzing}
        />
      </StepScreen>
    </StepGuard>
  );
}

/**
 * Defined below the component, as is steps, which works because both are read only when it
 * renders, after the module has loaded.
 */
const nextButton = (key: string) => `marketplaceApplicationFlow.profileStep.nextButtons.${key}`;

/** Each step with the name for its analytics event and the translation key of its button. */
const steps: Record<ApplicationProfileSteps, { Step: ComponentType<ProfileStepProps>; event: string; next: string }> = {
  [ApplicationProfileSteps.PROFILE_PICTURE]: {
    Step: ProfilePictureStep,
    event: 'Profile Photo',
    next: nextButton('step1.descriptionOfYourself'),
  },
  [ApplicationProfileSteps.BIO]: { Step: BioStep, event: 'Description', next: nextButton('step2.businessInformation') },
  [ApplicationProfileSteps.BUSINESS_INFORMATION]: {
    Step: BusinessInformationStep,
    event: 'Business Information',
    next: nextButton('step3.photoId'),
  },
  [ApplicationProfileSteps.DOCUMENT]: { Step: DocumentStep, event: 'Upload photo ID', next: nextButton('step4.personalInformation') },
  [ApplicationProfileSteps.PERSONAL_INFORMATION]: { Step: PersonalInformationStep, event: 'Personal Information', next: 'next' },
};

const styles = StyleSheet.create({ screen: { flex: 1 }, bar: { height: PROGRESS_BAR_HEIGHT } });
