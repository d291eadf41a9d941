import { BCText } from '@brcv/brindlecove-shared-react';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';

const SHOWN = 3;

export function Thumbnails({ thumbnails, imagesAmount }: { thumbnails: readonly string[]; imagesAmount: number }) {
  const t = useT();
  return (
    <>
      <View style={styles.row}>
        {thumbnails.slice(0, SHOWN).map((uri, place) => (
          <Photo key={uri} uri={uri} style={[styles.picture, { zIndex: SHOWN - place }, place > 0 && styles.under]} />
        ))}
      </View>
      {imagesAmount > SHOWN && (
        <BCText textStyle="caption" color="gray">
          {t('plusMore', { count: imagesAmount - SHOWN })}
        </BCText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  picture: { width: 32, height: 32, borderWidth: 2, borderRadius: 16, borderColor: themeColors.white },
  under: { marginLeft: -18 },
});
