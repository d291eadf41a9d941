import { Modal, type ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import { StyleSheet } from 'react-native';

/** How much of the sheet lies below the screen's edge. */
export const BELOW_EDGE = 15;

/** A sheet that rises from the bottom edge of the screen. */
export const BottomHalfModal = ({ style, ...props }: ModalProps) => <Modal {...props} edgeToEdge style={[styles.area, style]} />;

const styles = StyleSheet.create({ area: { top: BELOW_EDGE, justifyContent: 'flex-end', margin: 0 } });
