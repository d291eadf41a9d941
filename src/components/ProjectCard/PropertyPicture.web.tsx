import type { CSSProperties } from 'react';
import { themeColors } from '../../utils/themeColors';

/** The browser's own picture: the toolkit's measures itself after each step, and scrolling lists would stutter. */
export const PropertyPicture = ({ url }: { url?: string | null }) => <img alt="" decoding="async" src={url ?? undefined} style={picture} />;

const picture = { width: 50, height: 50, borderRadius: 6, objectFit: 'cover', backgroundColor: themeColors.grey } satisfies CSSProperties;
