/** Public names of shared dialogs and sheets. No screen uses this file, so new ones needn't be added. */

export { AddressAutocompleteModal } from './AddressAutocompleteModal';
export { AskForReferencesModal } from './AskForReferencesModal';
export { BackgroundCheckModal as WhyWeNeedBackgroundCheckModal } from './BackgroundCheckModal';
export { BenefitsNewPaymentSystemModal } from './BenefitsNewPaymentSystemModal';
export { BidGateModals } from './BidGateModals';
export { BottomHalfModal } from './BottomHalfModal';
export { BottomOptionsModal } from './BottomOptionsModal';
export { CantBidModal } from './CantBidModal';
export { ConfirmationActionBlockModal } from './ConfirmationActionBlockModal';
export { ConfirmAcceptModal, ConfirmOfferModals, ConfirmRejectModal } from './ConfirmOfferModals';
export { EmailConfirmationModal } from './EmailConfirmationModal';
export { GenericBottomHalfModal } from './GenericBottomHalfModal';
export { GenericModal } from './GenericModal';
export { HowPaymentsWorkModal } from './HowPaymentsWorkModal';
export { InstantPayoutsEnabledModal } from './InstantPayoutsEnabledModal';
export { InviteClientsModal, type ModalErrorProps } from './InviteClientsModal';
export { ModalWithImage } from './ModalWithImage';
export { PhoneConfirmationModal } from './PhoneConfirmationModal';
export { PhotosOfMyWorkGuidelinesModal } from './PhotosOfMyWorkGuidelinesModal';
export { PropertyInspectorModal } from './PropertyInspectorModal';
export { RejectOfferModal } from './RejectOfferModal';
export { RotamintIntegrationModal } from './RotamintIntegrationModal';
export { RulesToCreateGreatBioModal } from './RulesToCreateGreatBioModal';
export { RulesToGetPhotoApprovedModal } from './RulesToGetPhotoApprovedModal';
export { SingleChoiceModal } from './SingleChoiceModal';
export { WelcomeCallModal } from './WelcomeCallModal';
export { WhyWeNeedYourIDModal } from './WhyWeNeedYourIDModal';
