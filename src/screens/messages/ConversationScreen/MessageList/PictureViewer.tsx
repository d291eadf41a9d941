import { MediaViewer } from '../../../../components/MediaViewer';

export const PictureViewer = ({ url, close }: { url?: string; close: () => void }) => (
  <MediaViewer
    isVisible={url !== undefined}
    closeModal={close}
    imagesAndVideos={url ? [{ url }] : []}
    selectedIndex={0}
    setSelectedIndex={() => {}}
    selectedMedia={url}
  />
);
