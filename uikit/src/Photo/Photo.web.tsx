import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import type { PhotoProps } from './Photo';

/** The browser's own picture: the toolkit's measures itself after each step, and scrolling lists would stutter. */
export const Photo = ({ uri, style, onError }: PhotoProps) => (
  // A row of a list that shows another thing never shows the photo of the one before it.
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
