import { BCText } from '@brcv/brindlecove-shared-react';
import { StepGuard } from '@brcv/brindlecove-shared-react/StepGuard';
import { StyleSheet, View } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { Loader } from '../../../components/Loader';
import { LoadFailed } from '../../../components/LoadFailed';
import { LongList } from '../../../components/LongList';
import type { Loaded } from '../../../hooks/useLoaded';
import { useT } from '../../../hooks/useT';
import type { InviteToPay } from '../../../services/invitesToPay';
import { InvitationItem } from './InvitationItem';

type InvitationsSentTabProps = {
  sent: Loaded<InviteToPay[]>;
  onCancel: (id: number) => Promise<unknown>;
  onResend: (id: number) => Promise<unknown>;
};

export function InvitationsSentTab({ sent, onCancel, onResend }: InvitationsSentTabProps) {
  const t = useT();
  const { value: items = [], isLoading, hasFailed, load } = sent;
  if (items.length === 0 && isLoading) return <Loader />;
  if (items.length === 0 && hasFailed) return <LoadFailed reload={load} />;
  return (
    <StepGuard step={items.length} style={styles.list}>
      <LongList
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={(invitation) => (
          <View key={invitation.id} style={styles.row}>
            <InvitationItem invitation={invitation} onCancel={() => onCancel(invitation.id)} onResend={() => onResend(invitation.id)} />
          </View>
        )}
        rowHeight={150}
        header={
          <View style={styles.count}>
            <BCText textStyle="body2">{t('pendingInvitesCount', { count: items.length })}</BCText>
          </View>
        }
        footer={<BottomInset />}
        moreAfter={hasFailed && !isLoading && { load, hasFailed }}
        onRefresh={load}
        isRefreshing={isLoading}
      />
    </StepGuard>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 }, row: { paddingHorizontal: 12, paddingBottom: 12 }, count: { padding: 12 } });
