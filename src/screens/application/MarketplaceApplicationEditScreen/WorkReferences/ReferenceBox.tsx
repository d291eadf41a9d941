import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from '../../../../components/FormTextInput';
import { PhoneField } from '../../../../components/PhoneField';
import { SimplePickChoose } from '../../../../components/SimplePickChoose';
import { useT } from '../../../../hooks/useT';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { type ReferencesForm, wayOptions } from './references';
import { referencesTestIds as ids } from './testIds';

type ReferenceBoxProps = { control: Control<ReferencesForm>; index: number };

/** Fields for one former customer. Typing in them doesn't re-render the other boxes. */
export function ReferenceBox({ control, index }: ReferenceBoxProps) {
  const t = useT();
  const { field: way } = useController({ control, name: `references.${index}.way` });
  const options = Object.values(wayOptions).map((option) => ({ ...option, label: t(option.label) }));
  return (
    <View style={styles.box} {...setTestId(`${ids.REFERENCES_STEP_REFERENCE_BOX}-${index}`, false)}>
      <View style={styles.row}>
        <View style={styles.way}>
          <SimplePickChoose
            titleInput={t('emailPhone')}
            titleModal={t('chooseOption')}
            titleBg="transparent"
            bg={themeColors.white}
            options={options}
            value={options.find(({ value }) => value === way.value)}
            setChosen={({ value }) => way.onChange(value)}
            reportsFirst={false}
            testId={`${ids.REFERENCES_STEP_EMAIL_PHONE_PICKER}-${index}`}
          />
        </View>
        <View style={styles.name}>
          <FormTextInput
            control={control}
            name={`references.${index}.contactName`}
            label={t('name')}
            labelTextStyle="headline1"
            style={styles.field}
            placeholder={t('fieldPlaceholders.customerName')}
            {...setTestId(`${ids.REFERENCES_STEP_CONTACT_NAME_INPUT}-${index}`)}
          />
        </View>
      </View>
      {way.value === 'sms' ? (
        <ReferencePhone control={control} index={index} />
      ) : (
        <FormTextInput
          control={control}
          name={`references.${index}.customerEmail`}
          label={t('email')}
          labelTextStyle="headline1"
          autoCapitalize="none"
          keyboardType="email-address"
          style={styles.field}
          placeholder={t('fieldPlaceholders.customerEmail')}
          {...setTestId(`${ids.REFERENCES_STEP_CONTACT_EMAIL_INPUT}-${index}`)}
        />
      )}
      <FormTextInput
        control={control}
        name={`references.${index}.reviewText`}
        label={t('marketplaceApplicationSetup.workReferences.emailInvitation')}
        labelTextStyle="headline1"
        multiline
        height={120}
        style={styles.field}
        {...setTestId(`${ids.REFERENCES_STEP_CONTACT_INVITE_MESSAGE}-${index}`)}
      />
    </View>
  );
}

function ReferencePhone({ control, index }: ReferenceBoxProps) {
  const t = useT();
  const { field, fieldState } = useController({ control, name: `references.${index}.phone` });
  const message = (fieldState.error as { message?: string } | undefined)?.message;
  return (
    <PhoneField
      forwardRef={field.ref}
      phone={field.value}
      onChangePhone={field.onChange}
      label={t('phoneNumber')}
      labelTextStyle="headline1"
      placeholder={t('fieldPlaceholders.customerPhoneNumber')}
      returnKeyType="next"
      bgInputs={themeColors.white}
      showMessageDontWorrySharePhone={false}
      error={fieldState.invalid}
      errorMessage={message && t(message)}
      inputTestId={`${ids.REFERENCES_STEP_CONTACT_PHONE_INPUT}-${index}`}
    />
  );
}

const styles = StyleSheet.create({
  box: { padding: 12, borderRadius: 8, backgroundColor: themeColors.lightGrey },
  row: { flexDirection: 'row', gap: 12 },
  // Grows if the translated title is long.
  way: { minWidth: '36%', maxWidth: '50%' },
  name: { flex: 1 },
  field: { backgroundColor: themeColors.white },
});
