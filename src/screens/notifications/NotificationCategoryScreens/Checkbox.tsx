import { IconWithModal } from '../../../components/IconWithModal';
import type { SettingItem } from '../../../services/notificationSettings';
import { CheckboxSingleComponent } from './CheckboxSingleComponent';
import { Row } from './Row';
import type { UpdateValue } from './settings';

type CheckboxProps = { data: SettingItem; handleUpdateValue: UpdateValue; testIdSuffix?: string };

/** A notification type with a checkbox for each channel. */
export const Checkbox = ({ data, handleUpdateValue, testIdSuffix }: CheckboxProps) => (
  <Row isGrey={data.showBgGrey}>
    <IconWithModal
      textStyle="title4"
      text={data.title}
      titleModal={data.titleModal}
      descriptionModal={data.helpText}
      testId={testIdSuffix && `notification-settings-title-${testIdSuffix}`}
    />

    <CheckboxSingleComponent
      data={data}
      handleUpdateValue={handleUpdateValue}
      testId={testIdSuffix && `notification-settings-checkboxes-group-${testIdSuffix}`}
    />
  </Row>
);
