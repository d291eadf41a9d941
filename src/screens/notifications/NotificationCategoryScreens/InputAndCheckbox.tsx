import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { IconWithModal } from '../../../components/IconWithModal';
import { Selector } from '../../../components/Selector';
import { useT } from '../../../hooks/useT';
import type { SettingItem } from '../../../services/notificationSettings';
import { ChoiceSheet } from '../ChoiceSheet';
import { generalBaseScreenTestIds as ids } from '../testIds';
import { CheckboxSingleComponent } from './CheckboxSingleComponent';
import { Row } from './Row';
import { HOUR, type UpdateValue } from './settings';

/** Field that stores the chosen value, by notification type. */
const fields: Readonly<Record<string, string>> = {
  daily_email_summary: 'daily_summary_time',
  unfilled_projects: 'reminder_days',
  upcoming_projects: 'reminder_days',
  pending_projects: 'reminder_days',
  project_not_started_reminder: 'reminder_minutes_since_project_started',
};

type InputAndCheckboxProps = { data: SettingItem; handleUpdateValue: UpdateValue; testIdSuffix: string };

/** A notification type that is sent at a chosen time. */
export function InputAndCheckbox({ data, handleUpdateValue, testIdSuffix }: InputAndCheckboxProps) {
  const t = useT();
  const [isChoosing, setIsChoosing] = useState(false);
  const { title, titleModal, helpText, textBelowSelection, notification_type, elementKeyOnData = 0 } = data;
  const choices = data.input_options ?? [];
  const field = Object.hasOwn(fields, notification_type) ? fields[notification_type] : undefined;
  const current = data.hour ?? (field ? choices.find(({ value }) => value === data[field]) : undefined);
  const explained = (text?: string) => <IconWithModal textStyle="title4" text={text} titleModal={titleModal} descriptionModal={helpText} />;

  return (
    <Row isGrey={data.showBgGrey}>
      {textBelowSelection ? <BCText textStyle="title4">{title}</BCText> : explained(title)}
      <Selector
        text={current?.text}
        onPress={() => setIsChoosing(true)}
        testId={`${ids.NOTIFICATION_SETTINGS_SELECTOR_GROUP}-${testIdSuffix}`}
      />
      {textBelowSelection && explained(textBelowSelection)}
      <CheckboxSingleComponent data={data} handleUpdateValue={handleUpdateValue} />
      <ChoiceSheet
        isVisible={isChoosing}
        close={() => setIsChoosing(false)}
        title={t('chooseOneOptionColon')}
        choices={choices}
        current={current?.value}
        onConfirm={(chosen) => {
          handleUpdateValue(
            elementKeyOnData,
            HOUR,
            choices.find(({ value }) => value === chosen),
          );
        }}
        testIds={{
          sheet: `${ids.NOTIFICATION_SETTINGS_MODAL_GROUP}-${testIdSuffix}`,
          ok: `${ids.NOTIFICATION_SETTINGS_MODAL_BUTTON_OK_GROUP}-${testIdSuffix}`,
        }}
      />
    </Row>
  );
}
