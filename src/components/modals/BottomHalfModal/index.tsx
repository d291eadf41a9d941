import { Modal, type ModalProps } from '@brcv/brindlecove-shared-react/Modal';
import { StyleSheet } from 'react-native';

/** A sheet that rises from the bottom edge of the screen; its lowest 15 points stay below the edge. */
export const BottomHalfModal = ({ style, ...props }: ModalProps) => <Modal {...props} edgeToEdge style={[styles.area, style]} />;

const styles = StyleSheet.create({ area: { top: 15, justifyContent: 'flex-end', margin: 0 } });
