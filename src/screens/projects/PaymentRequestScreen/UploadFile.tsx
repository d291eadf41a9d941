import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { FileTile } from '../../../components/FileTile';
import { Loader } from '../../../components/Loader';
import { useT } from '../../../hooks/useT';
import { isPdf } from '../../../utils/paymentRequests';
import { themeColors } from '../../../utils/themeColors';

type UploadFileProps = {
  /** URLs of the files. */
  files: readonly string[];
  loading: boolean;
  /** Error message for a missing receipt. */
  emptyError?: string;
  openFileModal: () => void;
  onRemoveFile: (place: number) => void;
};

export function UploadFile({ files, loading, emptyError, openFileModal, onRemoveFile }: UploadFileProps) {
  const t = useT();
  return (
    <View accessible={false} style={styles.column}>
      <View accessible={false} style={[styles.box, emptyError ? styles.wrong : undefined]}>
        {loading ? (
          <Loader backgroundColor="transparent" />
        ) : files.length > 0 ? (
          <View accessible={false} style={styles.row}>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tiles}>
              {files.map((address, place) => (
                <View key={address} accessible={false}>
                  <FileTile address={address} size={72} />
                  <Pressable role="button" aria-label={t('delete')} hitSlop={8} style={styles.remove} onPress={() => onRemoveFile(place)}>
                    <Icon
                      name="circle-xmark"
                      size={20}
                      color={isPdf(address) ? themeColors.gray : themeColors.white}
                      style={!isPdf(address) && styles.onPhoto}
                    />
                  </Pressable>
                </View>
              ))}
            </ScrollView>
            <Pressable role="button" style={styles.more} onPress={openFileModal}>
              <Icon name="plus" size={20} color={themeColors.main} />
              <BCText textAlign="center" style={styles.small}>
                {t('addMore')}
              </BCText>
            </Pressable>
          </View>
        ) : (
          <Pressable role="button" style={styles.empty} onPress={openFileModal}>
            <Icon name="plus" size={24} color={themeColors.main} />
            <BCText textAlign="center">{t('newReimbursementRequestScreen.tapToUpload')}</BCText>
          </Pressable>
        )}
      </View>
      {emptyError && <BCText color="red">{emptyError}</BCText>}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4 },
  box: {
    minHeight: 100,
    justifyContent: 'center',
    padding: 10,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: themeColors.main,
  },
  wrong: { borderColor: themeColors.red },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tiles: { gap: 8 },
  remove: { position: 'absolute', top: 2, right: 2 },
  onPhoto: { textShadowColor: themeColors.blackTransparent, textShadowOffset: { width: 0, height: 1 }, textShadowRadius: 4 },
  more: {
    width: 64,
    height: 64,
    marginLeft: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 4,
    backgroundColor: themeColors.lightGrey,
  },
  small: { fontSize: 10, lineHeight: 12 },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
});
