import { Modal, type ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** How much of the sheet lies below the screen's edge. */
const BELOW_EDGE = 15;

/** A sheet that rises from the bottom edge of the screen. */
export const BottomHalfModal = ({ style, ...props }: ModalProps) => <Modal {...props} edgeToEdge style={[styles.area, style]} />;

/** How much of the sheet's foot is out of sight: below the screen's edge, or under the phone's own bar. */
export const useSheetInset = () => useSafeAreaInsets().bottom + BELOW_EDGE;

const styles = StyleSheet.create({ area: { top: BELOW_EDGE, justifyContent: 'flex-end', margin: 0 } });
