import { BCButton, BCLink } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Sample } from '../Sample';

const variants = ['primary', 'secondary', 'danger', 'link'];
const nothing = () => {};

export function Buttons() {
  return (
    <>
      {variants.map((variant) => (
        <Sample key={variant} title={`Variant "${variant}", filled and outlined`}>
          <View style={styles.pair}>
            <BCButton variant={variant} flex={1} onPress={nothing}>
              Accept
            </BCButton>
            <BCButton variant={variant} flex={1} outlined onPress={nothing}>
              Decline
            </BCButton>
          </View>
        </Sample>
      ))}
      <Sample title="Disabled">
        <View style={styles.pair}>
          <BCButton variant="danger" flex={1} disabled>
            Accept
          </BCButton>
          <BCButton flex={1} outlined disabled>
            Decline
          </BCButton>
        </View>
      </Sample>
      <Sample title="Thin, with shadow and round corners">
        <View style={styles.pair}>
          <BCButton thin onPress={nothing}>
            Thin
          </BCButton>
          <BCButton shadow borderRadius={5} haptic onPress={nothing}>
            Round
          </BCButton>
        </View>
      </Sample>
      <Sample title="Full width: at work, with a helper text, with a long label">
        <View style={styles.column}>
          <BCButton fullwidth disabled>
            <ActivityIndicator color="white" size="small" />
          </BCButton>
          <BCButton fullwidth helperText="You can change it later" onPress={nothing}>
            Send my bid
          </BCButton>
          <BCButton fullwidth onPress={nothing}>
            Tell the customer that the cleaning takes longer than planned
          </BCButton>
        </View>
      </Sample>
      <Sample title="Links: normal, secondary colour, disabled">
        <View style={styles.pair}>
          <BCLink text="Show more" haptic onPress={nothing} />
          <BCLink text="Show more" color="secondary" textStyle="headline1" onPress={nothing} />
          <BCLink text="Show more" disabled onPress={nothing} />
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  column: { gap: 12 },
});
