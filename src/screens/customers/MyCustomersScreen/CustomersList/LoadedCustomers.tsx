import { BCText } from '@brcv/brindlecove-shared-react';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LongList } from '../../../../components/LongList';
import { Picture } from '../../../../components/Picture';
import { useMountEffect } from '../../../../hooks/useMountEffect';
import { useT } from '../../../../hooks/useT';
import { customers as customersPicture } from '../../../../images/customers';
import { CustomerCard } from '../CustomerCard';
import { PropertyCard } from '../CustomerCard/PropertyCard';
import type { CustomerListState } from '../useMyCustomers';
import { InvitationBanner } from './InvitationBanner';
import { InvitationCodeSheet } from './InvitationCodeSheet';
import { type CustomerRow, keyOf, rowsOf } from './rows';

type LoadedCustomersProps = { list: CustomerListState; confirmation: ReactNode };

/** List of customers. All cards start collapsed, except the one for which the screen was opened. */
export function LoadedCustomers({ list, confirmation }: LoadedCustomersProps) {
  const t = useT();
  const { customers, pendingReview, target, isTargetPending, markTargetShown, reloadAll } = list;
  const [isTypingCode, setIsTypingCode] = useState(false);

  const wanted = customers.find(({ id }, i) => String(id) === String(target.customerId) || (i === 0 && target.openFirstCustomerProperties));
  const [unfolded, setUnfolded] = useState<ReadonlySet<number>>(() => new Set(wanted && [wanted.id]));
  const [firstRow] = useState(() => (isTargetPending && wanted ? customers.indexOf(wanted) : 0));
  useMountEffect(() => {
    if (isTargetPending && wanted) markTargetShown();
  });

  const toggle = (id: number) =>
    setUnfolded((current) => new Set(current.has(id) ? [...current].filter((one) => one !== id) : [...current, id]));

  const renderRow = (row: CustomerRow) =>
    row.type === 'customer' ? (
      <CustomerCard {...row} pendingReview={row.customer.id === pendingReview?.id ? pendingReview : undefined} toggle={toggle} />
    ) : (
      <PropertyCard {...row} reload={reloadAll} />
    );

  return (
    <>
      <LongList
        data={rowsOf(customers, unfolded)}
        keyExtractor={keyOf}
        typeOf={({ type }) => type}
        renderItem={renderRow}
        rowHeight={250}
        unfolds
        initialIndex={firstRow || undefined}
        onRefresh={reloadAll}
        isRefreshing={list.isLoading}
        header={
          <View style={styles.header}>
            {confirmation}
            {customers.length > 0 && (
              <BCText textStyle="title3">{t('myCustomersScreen.youHaveCustomers', { count: customers.length })}</BCText>
            )}
            <InvitationBanner onPress={() => setIsTypingCode(true)} />
            {customers.length === 0 && (
              <View style={styles.empty}>
                <Picture source={customersPicture} style={styles.picture} />
                <BCText textAlign="center">{t('myCustomersScreen.emptyState')}</BCText>
              </View>
            )}
          </View>
        }
        footer={<View style={styles.foot} />}
      />
      <InvitationCodeSheet isVisible={isTypingCode} close={() => setIsTypingCode(false)} onAccepted={reloadAll} />
    </>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, padding: 12, paddingBottom: 0 },
  empty: { alignItems: 'center', gap: 12, paddingTop: 48 },
  picture: { width: 100, height: 100 },
  foot: { height: 16 },
});
