import { BCButton } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import type { Control } from 'react-hook-form';
import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { EmptyScreen } from '../../../components/EmptyScreen';
import { KeyboardAwareScreen } from '../../../components/KeyboardAwareScreen';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { ScreenFooter } from '../../../components/ScreenFooter';
import type { Loaded } from '../../../hooks/useLoaded';
import { useT } from '../../../hooks/useT';
import { customers as customersPicture } from '../../../images/customers';
import type { CustomerToInvite } from '../../../services/invitesToPay';
import { themeColors } from '../../../utils/themeColors';
import { InviteCustomersCard } from './InviteCustomersCard';
import type { InvitationForm } from './useInviteCustomerToPay';

type InviteTabProps = {
  customers: Loaded<CustomerToInvite[]>;
  infoCard: ReactNode;
  control: Control<InvitationForm>;
  isSubmitting: boolean;
  submit: () => void;
};

export function InviteTab({ customers, infoCard, control, isSubmitting, submit }: InviteTabProps) {
  const t = useT();
  if (!customers.value?.length) {
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {infoCard}
        {customers.isLoading ? (
          <Loader />
        ) : customers.hasFailed ? (
          <LoadFailed reload={customers.load} />
        ) : (
          <EmptyScreen imageUri={customersPicture} titleStyle="body1" title={t('inviteToPay.allInvited.emptyState')} />
        )}
      </ScrollView>
    );
  }

  const footer = (
    <ScreenFooter>
      {isSubmitting ? (
        <ActivityIndicator size="small" color={themeColors.main} />
      ) : (
        <BCButton thin fullwidth onPress={submit}>
          {t('inviteButton_send')}
        </BCButton>
      )}
    </ScreenFooter>
  );
  return (
    <KeyboardAwareScreen contentContainerStyle={styles.form} footer={footer}>
      {infoCard}
      <InviteCustomersCard control={control} />
    </KeyboardAwareScreen>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 12, padding: 12 }, form: { gap: 12, padding: 12 } });
