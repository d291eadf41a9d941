/*
 * Maps the `input_type` of one setting to the component that edits it. Every control gets the same
 * data, update callback and test ID suffix.
 */
import type { SettingItem } from '../../../services/notificationSettings';
import { Checkbox } from './Checkbox';
import { CheckboxAndBigRadioButton } from './CheckboxAndBigRadioButton';
import { CheckboxProjectTypes } from './CheckboxProjectTypes';
import { InputAndCheckbox } from './InputAndCheckbox';
import type { UpdateValue } from './settings';

export type SettingRowProps = { data: SettingItem; hours: string[]; handleUpdateValue: UpdateValue; testIdSuffix: string };

/** The server chooses the control. A setting with an unknown one is hidden, but still saved. */
export function SettingRow({ hours, ...props }: SettingRowProps) {
  switch (props.data.input_type) {
    case 'checkbox':
      return <Checkbox {...props} />;
    case 'inputAndCheckbox':
      return <InputAndCheckbox {...props} />;
    case 'checkboxAndBigRadioButton':
      return <CheckboxAndBigRadioButton {...props} />;
    case 'projectTypes':
      // This is the one control that gets `hours`, which is why they are split from the other
      // props above.
      return <CheckboxProjectTypes {...props} hours={hours} />;
    default:
      return null;
  }
}
