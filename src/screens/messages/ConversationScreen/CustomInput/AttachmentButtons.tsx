import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { PhotoUpload } from '../../../../components/PhotoUpload';
import { useT } from '../../../../hooks/useT';
import { pickDocuments } from '../../../../platform/files';
import type { ChatFile } from '../../../../services/chat';
import { logError } from '../../../../utils/logError';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';

export function AttachmentButtons({ addFile }: { addFile: (file: ChatFile) => void }) {
  const t = useT();
  const chooseFile = async () => {
    const [picked] = await pickDocuments(['*/*']);
    if (picked) addFile({ uri: picked.uri, name: picked.name, type: picked.mimeType, kind: kindOf(picked.mimeType) });
  };
  const tell = (error: unknown) => logError(error, { userMessage: t('generalError') });
  return (
    <>
      <PhotoUpload
        openNativeGallery
        onAddImage={({ uri }) => addFile({ uri, name: nameOf('photo', 'jpg'), type: 'image/jpeg', kind: 'image' })}
        onAddVideo={({ uri }) => addFile({ uri, name: nameOf('video', 'mp4'), type: 'video/mp4', kind: 'video' })}
      >
        {(showActionSheet) => <RoundButton icon="camera" testId="message-add-photo" onPress={showActionSheet} />}
      </PhotoUpload>
      <RoundButton icon="file" testId="message-add-file" onPress={() => chooseFile().catch(tell)} />
    </>
  );
}

/** Images that not every device can show, e.g. HEIC photos from an iPhone, are sent as documents. */
const kindOf = (type: string): ChatFile['kind'] =>
  /^image\/(jpeg|png|gif|webp)$/.test(type) ? 'image' : type.startsWith('video/') ? 'video' : 'document';

const nameOf = (kind: string, ending: string) => `${kind}-${Date.now()}.${ending}`;

const RoundButton = ({ icon, testId, onPress }: { icon: GlyphName; testId: string; onPress: () => void }) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" style={styles.button} onPress={onPress}>
    <Icon name={icon} size={20} color={themeColors.gray} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' } });
