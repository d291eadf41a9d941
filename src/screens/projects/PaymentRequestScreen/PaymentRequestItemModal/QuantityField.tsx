import { BCErrorMessage, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { type ItemValues, paymentRequestItemFormTestsIds as ids } from './itemForm';

/** Quantity that can be typed, or changed with buttons, but not below 1. An empty field counts as 0. */
export function QuantityField({ control }: { control: Control<ItemValues> }) {
  const t = useT();
  const { field, fieldState, formState } = useController({ control, name: 'quantity' });
  const message = fieldState.error?.message;
  /** Decimal separator that was typed. If the field dropped it, typing "2.5" would enter 25. */
  const [separator, setSeparator] = useState('');
  return (
    <View accessible={false} style={styles.half}>
      <BCText mb="2" color={message ? 'error' : 'text'}>
        {t('newReimbursementRequestScreen.quantity')}
      </BCText>
      <View style={styles.row}>
        <StepButton
          icon="circle-minus"
          testId={ids.DECREASE_QUANTITY_BUTTON}
          onPress={() => field.onChange(Math.max(1, field.value - 1))}
        />
        <BCTextInput
          renderInputOnly
          {...setTestId(ids.QUANTITY_INPUT)}
          accessibilityLabel={t('newReimbursementRequestScreen.quantity')}
          keyboardType="number-pad"
          editable={!formState.isSubmitting}
          // Typing replaces the default quantity, 1.
          selectTextOnFocus
          style={styles.field}
          value={`${field.value || ''}${separator}`}
          onChangeText={(text) => {
            setSeparator(/[.,٫]/.exec(text)?.[0] ?? '');
            field.onChange(Number.parseInt(text, 10) || 0);
          }}
          onBlur={() => setSeparator('')}
        />
        <StepButton icon="circle-plus" testId={ids.INCREASE_QUANTITY_BUTTON} onPress={() => field.onChange(field.value + 1)} />
      </View>
      <BCErrorMessage show={Boolean(message)} message={message && t(message)} addPaddingOnTop />
    </View>
  );
}

const StepButton = ({ icon, testId, onPress }: { icon: GlyphName; testId: string; onPress: () => void }) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" hitSlop={8} onPress={onPress}>
    <Icon name={icon} size={24} color={themeColors.main} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  half: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { width: 50, textAlign: 'center' },
});
