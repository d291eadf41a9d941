import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { BCErrorMessage } from '../BCErrorMessage';
import { BCText, type BCTextProps } from '../BCText';
import { Field, type FieldProps } from '../BCTextInput/Field';
import { digitsOf, onlyDigits, writeAmount } from './amount';
import { useCaretAtEnd } from './useCaretAtEnd';

export type BCMoneyProps = Omit<FieldProps, 'value' | 'onChangeText' | 'hasError'> & {
  price?: string | number | null;
  /**
   * Called with the amount as plain text, e.g. "1234.50": once for the initial price unless it is 0, then each time the cleaner changes it.
   */
  setDisplayPrice?: (price: string) => void;
  label?: string;
  labelTextStyle?: BCTextProps['textStyle'];
  /** Currency symbol before the amount. */
  unit?: string;
  suffixUnit?: string;
  /** Separates groups of three digits. */
  delimiter?: string;
  /** Separates the decimals. */
  separator?: string;
  precision?: number;
  /** Maximum length of the amount with its separators, but without the currency symbols. */
  maxLength?: number;
  error?: boolean;
  errorMessage?: string;
  type?: 'currency';
};

/** Input for an amount of money. Digits are entered from the right, and the decimal separator is added automatically. */
export function BCMoney({
  price,
  setDisplayPrice,
  label = '',
  labelTextStyle,
  unit = ' ',
  suffixUnit = '',
  delimiter = ',',
  separator = '.',
  precision = 2,
  maxLength = 13,
  editable = true,
  error = false,
  errorMessage = '',
  type: _,
  onFocus,
  ...props
}: BCMoneyProps) {
  const marks = { precision, separator, delimiter };
  const given = digitsOf(price, marks);
  const [taken, setTaken] = useState(given);
  const [digits, setDigits] = useState(given);
  if (given !== taken) {
    setTaken(given);
    setDigits(given);
  }

  const report = (someDigits: string) => {
    if (editable) setDisplayPrice?.(writeAmount(someDigits, { ...marks, delimiter: '' }));
  };
  const reportFirst = useEffectEvent(() => {
    if (given !== '0') report(given);
  });
  useEffect(() => reportFirst(), []);

  const show = (someDigits: string) => ` ${unit}${writeAmount(someDigits, marks)}${suffixUnit}`;
  const shown = show(digits);
  const edit = (text: string) => {
    const edited = onlyDigits(text);
    // Deleting the last character only removes a part of the suffix, but is meant for the last digit.
    const isSuffixCut = suffixUnit !== '' && edited === digits && text.length < shown.length;
    const next = isSuffixCut ? onlyDigits(digits.slice(0, -1)) : edited;
    const fits = next.length <= digits.length || writeAmount(next, marks).length <= maxLength;
    if (next === digits || !fits) return;
    setDigits(next);
    report(next);
  };

  const caret = useCaretAtEnd(shown);
  return (
    <View>
      {label !== '' && (
        <BCText textStyle={labelTextStyle} mb="2" color={error ? 'error' : 'text'}>
          {label}
        </BCText>
      )}
      <Field
        keyboardType="numeric"
        accessibilityLabel={label || undefined}
        selection={caret.selection}
        onSelectionChange={caret.follow}
        {...props}
        hasError={error}
        editable={editable}
        value={shown}
        onChangeText={edit}
        onFocus={(event) => {
          caret.enter();
          onFocus?.(event);
        }}
      />
      <BCErrorMessage show={error} message={errorMessage} addPaddingOnTop />
    </View>
  );
}
