/** The shared components, for screens. Components import a sibling from its own module. */

export { Icon } from '@brcv/brindlecove-shared-react/Icon';
export { BackArrowButton } from './BackArrowButton';
export { ChatButton } from './ChatButton';
export { ChatTag } from './ChatTag';
export { CheckBox } from './CheckBox';
export { CodeInput as GenericCodeInput } from './CodeInput';
export { CommonPasswordRequirements } from './CommonPasswordRequirements';
export { CongratsModal } from './CongratsModal';
export { CouldntFindAnyResults } from './CouldntFindAnyResults';
export { CustomKeyboardAvoidingView } from './CustomKeyboardAvoidingView';
export { DashedLine } from './DashedLine';
export { EmptyScreen } from './EmptyScreen';
export { FloatingPictureCard } from './FloatingPictureCard';
export { GenericPill } from './GenericPill';
export { IconNavigatorWithBadge } from './IconNavigatorWithBadge';
export { InfoText } from './InfoText';
export { InputAccessoryView } from './InputAccessoryView';
export { Loader } from './Loader';
export { OpenMapButton } from './OpenMapButton';
export { OptionRow } from './OptionRow';
export { ParsedText } from './ParsedText';
export { PhoneNumberInput } from './PhoneNumberInput';
export { PictureCard } from './PictureCard';
export { PROGRESS_BAR_HEIGHT, ProgressBar } from './ProgressBar';
export { UIWrapper } from './UIWrapper';
