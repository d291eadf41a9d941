import { Asset } from 'expo-asset';

let cover: HTMLElement | undefined;

/** A browser has no splash screen, so the page is covered by one that looks the same. */
export const splash = {
  keep(): void {
    cover = document.createElement('div');
    const icon = Asset.fromModule(require('../../assets/icon.png')).uri;
    cover.style.cssText = `background: #2298AC url("${icon}") center / 160px no-repeat; inset: 0; position: fixed; z-index: 1`;
    document.body.append(cover);
  },
  hide(): void {
    cover?.remove();
    cover = undefined;
  },
};
