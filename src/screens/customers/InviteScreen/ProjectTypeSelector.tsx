import { BCChip, BCErrorMessage, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getAllProjectTypes } from '../../../actions/projectTypes';
import { SelectionSheet } from '../../../components/SelectionPicker/SelectionSheet';
import { useT } from '../../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { inviteFormTestIds } from './channels';
import type { InvitationForm } from './invitationForm';

/** What the cleaner will do for the customer: the first role, and how many others. Each tick in the sheet counts at once. */
export function ProjectTypeSelector({ control }: { control: Control<InvitationForm> }) {
  const t = useT();
  const dispatch = useAppDispatch();
  const types = useAppSelector((state) => state.projectTypes.projectTypes);
  const { field, fieldState } = useController({ control, name: 'projectTypes' });
  const [isOpen, setIsOpen] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const message = fieldState.error?.message;

  const options = types.map(({ id, translated_key }) => ({ value: Number(id), label: translated_key }));
  const nameOf = (id: number) => options.find(({ value }) => value === id)?.label ?? t<string>('projectTypes.cleaning');
  const ticked = field.value.map((value) => ({ value, label: nameOf(value) }));
  const [first, ...others] = ticked;

  const open = async () => {
    setIsOpen(true);
    if (types.length > 0) return;
    setIsLoading(true);
    await dispatch(getAllProjectTypes());
    setIsLoading(false);
  };
  const toggle = ({ value }: { value: number }) => {
    const rest = field.value.filter((id) => id !== value);
    field.onChange(rest.length < field.value.length ? rest : [...rest, value]);
  };
  const close = () => setIsOpen(false);

  return (
    <View style={styles.control}>
      <BCText textStyle="headline1" color={message ? 'error' : 'text'}>
        {t('inviteScreen.selectYourRole')}
      </BCText>
      <TouchableOpacity
        role="button"
        style={[styles.field, message && styles.wrong]}
        onPress={open}
        {...setTestId(inviteFormTestIds.ROLE_INPUT)}
      >
        <View style={styles.chosen}>
          {first && <BCChip mx={0}>{first.label}</BCChip>}
          {others.length > 0 && <BCText textStyle="body2">{t('andMore', { count: others.length })}</BCText>}
        </View>
        <Icon name="chevron-down" size={16} color={themeColors.gray} />
      </TouchableOpacity>
      <BCErrorMessage mt={0} show={Boolean(message)} message={message && t(message)} />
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
        reload={types.length === 0 ? open : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  control: { gap: 8, paddingVertical: 8 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: themeColors.input,
  },
  wrong: { borderWidth: 1, borderColor: themeColors.redError },
  chosen: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
