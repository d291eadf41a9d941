export { ElementTotalEarned, type ElementTotalEarnedProps } from './ElementTotalEarned';
export { TotalEarnedModal, type TotalEarnedModalProps } from './TotalEarnedModal';
