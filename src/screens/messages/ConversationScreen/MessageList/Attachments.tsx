import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Attachment } from 'stream-chat';
import { VideoPlayer } from '../../../../components/VideoPlayer';
import { useT } from '../../../../hooks/useT';
import { openUrl } from '../../../../utils/openUrl';
import { themeColors } from '../../../../utils/themeColors';

type AttachmentsProps = {
  attachments: readonly Attachment[];
  color: string;
  onPressPicture: (url: string) => void;
  /** Replaces opening the attachment. */
  onPress?: () => void;
  /** Called after a long press on an attachment, which the message itself doesn't receive. */
  onLongPress: () => void;
};

/** Loads and opens only web addresses, whatever URL the message contains. Attachments without one, e.g. a location, show their title. */
export const Attachments = ({ attachments, color, onPressPicture, onPress, onLongPress }: AttachmentsProps) =>
  attachments.map((attachment, index) => {
    const { type, title, image_url, thumb_url, asset_url } = attachment;
    const key = `${index}`;
    const isPicture = type === 'image' || type === 'giphy';
    const url = (isPicture ? (image_url ?? thumb_url) : asset_url) ?? '';
    if (!isOnWeb(url)) {
      return title ? (
        <BCText key={key} color={color}>
          {title}
        </BCText>
      ) : null;
    }
    if (isPicture) return <PhotoButton key={key} url={url} onPress={onPress ?? (() => onPressPicture(url))} onLongPress={onLongPress} />;
    const isVideo = type === 'video' || (type === 'file' && url.toLowerCase().includes('.mp4'));
    if (isVideo) return <Video key={key} url={url} />;
    return <File key={key} attachment={attachment} color={color} onPress={onPress ?? (() => openUrl(url))} onLongPress={onLongPress} />;
  });

const isOnWeb = (url: string) => /^https?:\/\//i.test(url);

type Press = { onPress: () => void; onLongPress: () => void };

const PhotoButton = ({ url, ...press }: { url: string } & Press) => (
  <Pressable role="button" testID="message-picture" aria-label={useT()('photo')} {...press}>
    <Photo uri={url} style={styles.media} />
  </Pressable>
);

const Video = ({ url }: { url: string }) => (
  <View style={[styles.media, styles.video]}>
    <VideoPlayer autoPlay={false} uri={url} />
  </View>
);

function File({ attachment: { title, fallback }, color, ...press }: { attachment: Attachment; color: string } & Press) {
  const t = useT();
  return (
    <Pressable role="link" style={styles.file} {...press}>
      <Icon name="file" size={20} color={color} />
      <BCText color={color} numberOfLines={2} style={styles.fileName}>
        {title || fallback || t('newChat.file')}
      </BCText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  media: { width: 200, height: 200, borderRadius: 8 },
  video: { overflow: 'hidden', backgroundColor: themeColors.black },
  file: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 36 },
  fileName: { flexShrink: 1, textDecorationLine: 'underline' },
});
