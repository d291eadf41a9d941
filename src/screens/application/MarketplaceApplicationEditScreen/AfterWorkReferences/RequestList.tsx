import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BottomInset } from '../../../../components/BottomInset';
import { Loader } from '../../../../components/Loader';
import { LoadFailed } from '../../../../components/LoadFailed';
import { useStep5 } from '../../../../hooks/application/useStep5';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { useT } from '../../../../hooks/useT';
import { NoReferences } from './NoReferences';
import { RequestCard } from './RequestCard';

export function RequestList({ openAddReference }: { openAddReference: () => void }) {
  const t = useT();
  const { list, hasFailed, handleGetAll, handleSendReminder, handleDeleteRequest } = useStep5();
  const [isLoading, setIsLoading] = useState(true);

  const load = async () => {
    setIsLoading(true);
    await handleGetAll();
    setIsLoading(false);
  };
  useMountEffect(() => void load());

  if (isLoading) return <Loader />;
  if (hasFailed || !list) return <LoadFailed reload={load} />;
  if (list.length === 0) return <NoReferences openAddReference={openAddReference} />;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
      <BCText>
        {list.length === 1
          ? t('marketplaceApplicationSetup.afterWorkReferences.youHave')
          : t('marketplaceApplicationSetup.afterWorkReferences.youHavePlural', { quantity: list.length })}
      </BCText>
      {list.map((request) => (
        <RequestCard
          key={request.id}
          request={request}
          remind={() => handleSendReminder(request)}
          // Reload after a failure too, because only the response may have been lost.
          cancel={() => handleDeleteRequest(request.id).finally(load)}
        />
      ))}
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, padding: 16, paddingBottom: 40 } });
