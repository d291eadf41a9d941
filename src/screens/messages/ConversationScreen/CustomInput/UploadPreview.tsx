import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { ActivityIndicator, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ChatUpload } from '../../../../services/chat';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';

type UploadPreviewProps = { upload: ChatUpload; retry: () => void; remove: () => void };

/** An attachment of the next message. A press retries a failed upload. */
export const UploadPreview = ({ upload: { file, status }, retry, remove }: UploadPreviewProps) => (
  <View style={styles.room}>
    <TouchableOpacity
      {...setTestId(`upload-${status}`)}
      accessibilityRole="button"
      disabled={status !== 'failed'}
      style={styles.tile}
      onPress={retry}
    >
      {file.kind === 'image' ? (
        <Image source={{ uri: file.uri }} style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <Icon name={file.kind === 'video' ? 'video' : 'file'} size={20} color={themeColors.gray} />
          <BCText textStyle="caption" numberOfLines={1}>
            {file.name}
          </BCText>
        </>
      )}
      {status !== 'uploaded' && (
        <View style={styles.cover}>
          {status === 'uploading' ? (
            <ActivityIndicator color={themeColors.white} />
          ) : (
            <Icon name="arrow-rotate-right" size={22} color={themeColors.white} />
          )}
        </View>
      )}
    </TouchableOpacity>
    <TouchableOpacity {...setTestId('upload-remove')} accessibilityRole="button" hitSlop={8} style={styles.remove} onPress={remove}>
      <Icon name="circle-xmark" size={20} color={themeColors.text} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  room: { paddingTop: 8, paddingRight: 8 },
  tile: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: 4,
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: themeColors.grey,
  },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: themeColors.blackTransparent },
  remove: { position: 'absolute', top: 0, right: 0, borderRadius: 10, backgroundColor: themeColors.white },
});
