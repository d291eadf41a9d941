import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { BoxElementList, ElementIcon, Line } from './frame';

export type ElementBedroomsProps = Pick<ProjectState, 'bedrooms' | 'bathrooms' | 'beds'>;

export function ElementBedrooms({ bedrooms, bathrooms, beds }: ElementBedroomsProps) {
  const t = useT();
  const counted = (key: string, count: number | null | undefined) => (
    <BCText>
      {t(key, { count })} {count}
    </BCText>
  );
  return (
    <>
      <BoxElementList>
        <View style={styles.row}>
          <Line icon={<ElementIcon name="door-open" />} text={counted('pluralizedBedroomWithColon', bedrooms)} />
          {beds ? <Line icon={<ElementIcon name="bed" size={14} />} text={counted('pluralizedBedsWithColon', beds)} /> : null}
        </View>
      </BoxElementList>
      <BoxElementList>
        <Line icon={<ElementIcon name="bath" />} text={t('projectDetailsScreen.bathrooms', { bathrooms })} />
      </BoxElementList>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 } });
