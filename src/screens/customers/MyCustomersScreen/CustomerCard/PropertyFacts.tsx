import { StyleSheet, View } from 'react-native';
import { IconFact } from '../../../../components/IconFact';
import { useT } from '../../../../hooks/useT';
import type { CustomerProperty } from '../../../../services/customers';

export function PropertyFacts({ property }: { property: CustomerProperty }) {
  const t = useT();
  const { full_address, bedrooms, beds, bathrooms, size_formatted } = property;
  const counted = (key: string, count: number | null) => (count === null ? null : `${t(key, { count })} ${count}`);
  return (
    <>
      <IconFact icon="building" text={full_address} />
      <View style={styles.facts}>
        <IconFact icon="door-open" text={counted('pluralizedBedroomWithColon', bedrooms)} />
        {beds ? <IconFact icon="bed" text={counted('pluralizedBedsWithColon', beds)} /> : null}
        <IconFact icon="bath" text={counted('pluralizedBathroomWithColon', bathrooms)} />
        <IconFact icon="ruler-combined" text={size_formatted} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 } });
