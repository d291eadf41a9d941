/*
 * Makes the offer's details one press target. Cards place their buttons beside it, not inside, so
 * that a button press doesn't count as a press on the details.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { OfferCardBody } from '../../../../components/OfferCardBody';
import type { OfferAnswer } from '../../../../services/marketplace';
import { setTestId } from '../../../../utils/testIds';

type CardBodyProps = { offer: OfferAnswer; testId?: string; onPress?: () => void };

export const CardBody = ({ offer, testId, onPress }: CardBodyProps) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.body} onPress={onPress}>
    <OfferCardBody offer={offer} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ body: { gap: 4, padding: 8 } });
