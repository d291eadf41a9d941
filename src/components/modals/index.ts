/** The shared dialogs and sheets, for screens. Components import a sibling from its own module. */
export { BottomHalfModal } from './BottomHalfModal';
export { BottomOptionsModal } from './BottomOptionsModal';
export { GenericBottomHalfModal } from './GenericBottomHalfModal';
export { GenericModal } from './GenericModal';
export { ModalWithImage } from './ModalWithImage';
export { SingleChoiceModal } from './SingleChoiceModal';
