/*
 * Shows the numbers of bedrooms and beds in one row and the bathrooms in another, leaving out a
 * row when its numbers are unknown.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { BoxElementList, ElementIcon, Line } from './frame';

export type ElementBedroomsProps = Pick<ProjectState, 'bedrooms' | 'bathrooms' | 'beds'>;

export function ElementBedrooms({ bedrooms, bathrooms, beds }: ElementBedroomsProps) {
  const t = useT();
  // Passes the count to the translation to pick the plural form, then prints the number after it.
  // An unknown count gives false, which renders nothing.
  const counted = (key: string, count: Count) =>
    isKnown(count) && (
      <BCText>
        {t(key, { count })} {count}
      </BCText>
    );
  return (
    <>
      {(isKnown(bedrooms) || Boolean(beds)) && (
        <BoxElementList>
          <View style={styles.row}>
            <Line icon={<ElementIcon name="door-open" />} text={counted('pluralizedBedroomWithColon', bedrooms)} />
            <Line icon={<ElementIcon name="bed" size={14} />} text={counted('pluralizedBedsWithColon', beds || null)} />
          </View>
        </BoxElementList>
      )}
      {isKnown(bathrooms) && (
        <BoxElementList>
          <Line icon={<ElementIcon name="bath" />} text={t('projectDetailsScreen.bathrooms', { bathrooms })} />
        </BoxElementList>
      )}
    </>
  );
}

type Count = number | null | undefined;

/**
 * Zero is a known count, so 0 bedrooms are shown. Beds are treated differently above: `beds ||
 * null` turns 0 into unknown.
 */
const isKnown = (count: Count) => count !== null && count !== undefined;

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 } });
