import { BCRadioButtons, type BCRadioButtonsProps } from '@brcv/brindlecove-shared-react';
import { setTestId } from '../../utils/testIds';

type RadioOption = { value?: boolean; label?: string; onPress: () => void; testId?: string };

type RadioButtonsProps = Omit<BCRadioButtonsProps, 'options'> & { options?: readonly RadioOption[] };

/** `BCRadioButtons` with a test id for each option. */
export const RadioButtons = ({ options = [], ...props }: RadioButtonsProps) => (
  <BCRadioButtons {...props} options={options.map(({ testId, ...option }) => ({ ...option, ...setTestId(testId) }))} />
);
