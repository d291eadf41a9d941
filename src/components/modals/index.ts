/** The shared dialogs and sheets, for screens. Components import a sibling from its own module. */
export { BottomHalfModal } from './BottomHalfModal';
export { GenericModal } from './GenericModal';
