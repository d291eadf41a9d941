import { isVideo, type Media } from '../../../components/MediaViewer';

const texts = {
  images: { summary: 'imageVideoUpload.imagesSelected', question: 'deleteCountImagesModal.title' },
  videos: { summary: 'imageVideoUpload.videosSelected', question: 'deleteCountVideosModal.title' },
  items: { summary: 'imageVideoUpload.itemsSelected', question: 'deleteCountItemsModal.title' },
};

export function selectionTexts(selected: readonly Media[]) {
  const videos = selected.filter(isVideo).length;
  if (videos === 0) return texts.images;
  return videos === selected.length ? texts.videos : texts.items;
}
