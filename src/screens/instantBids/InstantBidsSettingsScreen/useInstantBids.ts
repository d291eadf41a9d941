import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { getInstantPayoutsSettings, switchInstantBids } from '../../../actions/instantBids';
import { bidding } from '../../../actions/offers';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { storage } from '../../../platform/storage';
import { setInstantBidsSettings } from '../../../reducers/contractor';
import { type AppThunk, useAppDispatch, useAppSelector } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import {
  type Amount,
  fetchInstantBidsSettings,
  fetchPriceSuggestions,
  fetchTemplateOptions,
  type PriceSuggestions,
  saveInstantBidsSettings,
} from '../../../services/instantBids';
import { ClickOnSave } from '../../../utils/instantBidEvents';
import { firstSaveKey } from '../../../utils/instantBids';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';
import { type BidType, type Step, Steps } from './steps';
import { useMessageCheck } from './useMessageCheck';
import {
  type AdditionalFeesValues,
  isEntered,
  propertiesOfSave,
  savedSettings,
  settingsToSave,
  type Wizard,
  type WizardDraft,
  withBidType,
  withDraft,
  withFee,
  wizardDraft,
  wizardOf,
} from './wizard';

type Dialog = 'saved' | 'leaving' | 'wrongMessage';

/** Manages the set-up of automatic bids, which is loaded once and saved after the last step. */
export function useInstantBids() {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const contractorId = useAppSelector((state) => state.contractor.id);
  const [currentStep, setCurrentStep] = useState<Step>(Steps.BIDTYPE);
  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>('loading');
  const [wizard, setWizard] = useState<Wizard>(() => wizardOf([]));
  const [saved, setSaved] = useState(wizard);
  const [suggestions, setSuggestions] = useState<PriceSuggestions>();
  const [dialog, setDialog] = useState<Dialog | null>(null);
  /** Called when the cleaner has confirmed that they want to leave. */
  const [wayOut, setWayOut] = useState<{ go: () => void }>();
  const { isChecking, check, forgetCheck } = useMessageCheck();

  const { bidType, parsedTemplates, additionalFees, message } = wizard;
  const isAllTemplatesEmpty = !parsedTemplates.some(({ amount }) => isEntered(amount));

  const load = async () => {
    setStatus('loading');
    const loaded = await fetchWizard().catch(logError);
    if (loaded) {
      setWizard(loaded.wizard);
      setSaved(loaded.wizard);
      setSuggestions(loaded.suggestions);
    }
    setStatus(loaded ? 'ready' : 'failed');
  };
  useMountEffect(() => {
    load();
  });

  const askToLeave = (go: () => void) => {
    setWayOut({ go });
    setDialog('leaving');
    return () => setDialog((shown) => (shown === 'leaving' ? null : shown));
  };
  const isEdited = JSON.stringify(wizard) !== JSON.stringify(saved);
  const draft = {
    name: 'instant_bids',
    schema: wizardDraft,
    read: () => ({ bidType, parsedTemplates, additionalFees, message, saved }),
    restore: (kept: WizardDraft) => setWizard((now) => withDraft(now, kept)),
    isLoaded: saved.parsedTemplates.length > 0,
  };
  useUnsavedChangesGuard(isEdited, draft, askToLeave);

  const save = async () => {
    setStatus('loading');
    track(ClickOnSave, propertiesOfSave(wizard));
    // Dispatched, because the store drops it if the cleaner has logged out during the check of the message.
    const send = () => bidding.change(() => saveInstantBidsSettings(settingsToSave(wizard)));
    if (await dispatch(send).catch(logError)) {
      dispatch(keepSaved(wizard));
      setSaved(wizard);
      if (await switchOnOnce()) tellSaved();
    }
    setStatus('ready');
  };

  /** If the cleaner has left the screen, closes it and shows the success in a snackbar. */
  const tellSaved = () => {
    if (navigation.isFocused()) return setDialog('saved');
    close();
    showSnackbar({ type: 'success', message: t('instantBidsSettings.successModal.title') });
  };

  /** Turns automatic bids on after the device's first save only, because the cleaner may turn them off later. Returns false on failure. */
  const switchOnOnce = async (): Promise<boolean> => {
    const key = firstSaveKey(contractorId);
    if (await storage.getItem(key).catch(logError)) return true;
    try {
      await dispatch(switchInstantBids(true));
    } catch (error) {
      logError(error);
      return false;
    }
    storage.setItem(key, 'true').catch(logError);
    return true;
  };

  const leaveMessage = async () => {
    track(isAllTemplatesEmpty ? ClickOnSave : 'Click on Preview Instant Bids');
    const answer = message === '' ? 'accepted' : await check(message);
    if (answer === 'refused') setDialog('wrongMessage');
    if (answer !== 'accepted') return;
    if (isAllTemplatesEmpty) await save();
    else setCurrentStep(Steps.PREVIEW);
  };

  const goOn = (event: string, step: Step) => () => {
    track(event);
    setCurrentStep(step);
  };
  const waysOn: Record<Step, () => void> = {
    [Steps.BIDTYPE]: goOn('Click on Next: Set up your base fees', Steps.PRICES),
    [Steps.PRICES]: goOn('Click on Next: Additional fees', Steps.ADDITIONAL_FEES),
    [Steps.ADDITIONAL_FEES]: goOn('Click on Next: Message to customer', Steps.MESSAGE),
    [Steps.MESSAGE]: leaveMessage,
    [Steps.PREVIEW]: save,
  };

  return {
    wizard,
    currentStep,
    status,
    load,
    isChecking,
    isAllTemplatesEmpty,
    suggestions,
    dialog,
    setMessage: (typed: string) => {
      forgetCheck();
      setWizard((now) => ({ ...now, message: typed }));
    },
    /** Sizes with the same number of bedrooms share their fee. */
    handleChangePrice: (bedrooms: number, amount: Amount) =>
      setWizard((now) => ({
        ...now,
        parsedTemplates: now.parsedTemplates.map((template) =>
          template.bedrooms === bedrooms ? { ...template, amount: withFee(template.amount, amount) } : template,
        ),
      })),
    changeFee: (fee: keyof AdditionalFeesValues, amount: Amount) =>
      setWizard((now) => ({ ...now, additionalFees: { ...now.additionalFees, [fee]: withFee(now.additionalFees[fee], amount) } })),
    handleChangeBidType: (bidType: BidType) => setWizard((now) => withBidType(now, bidType)),
    handleBottomButtonPressed: waysOn[currentStep],
    handleEditPress: goOn('Click on Edit my Instant Bids', Steps.PRICES),
    handleGoBack: () => {
      track('Click on Back');
      forgetCheck();
      if (status === 'failed') navigation.goBack();
      else if (currentStep === Steps.BIDTYPE) askToLeave(close);
      else setCurrentStep((currentStep - 1) as Step);
    },
    closeDialog: () => setDialog(null),
    leave: () => {
      setDialog(null);
      // After a lost response, bids may already use the new fees, so the overview must not show the old ones.
      dispatch(getInstantPayoutsSettings());
      wayOut?.go();
    },
    /** Replaces the wizard with the overview, so that Back doesn't open it again. */
    finish: () => {
      setDialog(null);
      dispatch(getInstantPayoutsSettings());
      navigation.dispatch(StackActions.popTo('InstantBidsNewScreen'));
    },
  };
}

/** Updates the store, so that the overview shows the new fees even if it can't load them. */
const keepSaved =
  (wizard: Wizard): AppThunk =>
  async (dispatch, getState) => {
    const { instantBidsSettings: record, areInstantBidsEnabled } = getState().contractor;
    const settings = { is_enabled: areInstantBidsEnabled, ...record?.settings, ...savedSettings(wizard) };
    dispatch(setInstantBidsSettings({ ...record, settings }));
  };

/** Needs the saved fees and the property sizes. Without them, a save would overwrite the server's data. */
async function fetchWizard() {
  const [record, options, prices] = await Promise.all([
    fetchInstantBidsSettings(),
    fetchTemplateOptions(),
    fetchPriceSuggestions().catch(logError),
  ]);
  const suggestions = prices || undefined;
  return options.length > 0 ? { wizard: wizardOf(options, record, suggestions), suggestions } : undefined;
}
