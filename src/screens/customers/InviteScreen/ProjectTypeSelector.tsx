import { BCChip, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { ChoiceField } from '../../../components/ChoiceField';
import { SelectionSheet } from '../../../components/SelectionPicker/SelectionSheet';
import { useProjectTypes } from '../../../hooks/useProjectTypes';
import { useT } from '../../../hooks/useT';
import { inviteFormTestIds } from './channels';
import type { InvitationForm } from './invitationForm';

/** Selects the cleaner's roles for the customer. Each change in the sheet is applied immediately. */
export function ProjectTypeSelector({ control }: { control: Control<InvitationForm> }) {
  const t = useT();
  const { projectTypes, isLoading, reload } = useProjectTypes();
  const { field, fieldState } = useController({ control, name: 'projectTypes' });
  const [isOpen, setIsOpen] = useState(false);
  const message = fieldState.error?.message;

  const options = projectTypes.map(({ id, translated_key }) => ({ value: Number(id), label: translated_key }));
  const nameOf = (id: number) => options.find(({ value }) => value === id)?.label ?? t<string>('projectTypes.cleaning');
  const ticked = field.value.map((value) => ({ value, label: nameOf(value) }));
  const [first, ...others] = ticked;

  const open = () => {
    setIsOpen(true);
    reload?.();
  };
  const toggle = ({ value }: { value: number }) => {
    const rest = field.value.filter((id) => id !== value);
    field.onChange(rest.length < field.value.length ? rest : [...rest, value]);
  };
  const close = () => setIsOpen(false);

  return (
    <>
      <ChoiceField
        label={t('inviteScreen.selectYourRole')}
        message={message && t(message)}
        onPress={open}
        testId={inviteFormTestIds.ROLE_INPUT}
      >
        {first && <BCChip mx={0}>{first.label}</BCChip>}
        {others.length > 0 && <BCText textStyle="body2">{t('andMore', { count: others.length })}</BCText>}
      </ChoiceField>
      <SelectionSheet
        isVisible={isOpen}
        title={t('inviteScreen.selectRole')}
        options={options}
        ticked={ticked}
        onToggle={toggle}
        onTickAll={(all) => field.onChange(all.map(({ value }) => value))}
        onSave={close}
        onClose={close}
        isLoading={isLoading}
        reload={reload}
      />
    </>
  );
}
