export { RecoverPasswordWarningBanner } from './RecoverPasswordWarningBanner';
export { RenameAnnouncementBanner } from './RenameAnnouncementBanner';
export { TooManyAttemptsWarning } from './TooManyAttemptsWarning';
