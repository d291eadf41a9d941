import { Modal, type ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Height of the part of the sheet that is below the screen's edge. */
const BELOW_EDGE = 15;

export const BottomHalfModal = ({ style, ...props }: ModalProps) => <Modal {...props} edgeToEdge style={[styles.area, style]} />;

/** Returns how much of the sheet is hidden at its bottom, below the screen's edge and by the system navigation bar. */
export const useSheetInset = () => useSafeAreaInsets().bottom + BELOW_EDGE;

const styles = StyleSheet.create({ area: { top: BELOW_EDGE, justifyContent: 'flex-end', margin: 0 } });
