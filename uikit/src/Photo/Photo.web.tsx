import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { PhotoProps } from './Photo';

/** Plain `<img>` element, because React Native's `Image` measures its layout in browsers, which makes scrolling lists stutter. */
export const Photo = ({ uri, style, onError }: PhotoProps) => (
  // The key prevents a reused list row from showing the previous photo.
  <img
    key={uri}
    alt=""
    decoding="async"
    src={uri ?? undefined}
    style={{ ...filling, ...(StyleSheet.flatten(style) as CSSProperties) }}
    onError={onError}
  />
);

const filling = {
  boxSizing: 'border-box',
  flexShrink: 0,
  borderWidth: 0,
  borderStyle: 'solid',
  objectFit: 'cover',
} satisfies CSSProperties;
