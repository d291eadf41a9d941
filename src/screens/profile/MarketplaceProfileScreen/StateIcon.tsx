import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { themeColors } from '../../../utils/themeColors';

const icons: Readonly<Record<string, { name: GlyphName; color: string }>> = {
  up_state: { name: 'caret-up', color: themeColors.success },
  down_state: { name: 'caret-down', color: themeColors.down },
  equal_state: { name: 'equals', color: themeColors.text },
};

/** Shows whether a figure has risen or fallen since the last period. */
export function StateIcon({ state }: { state?: string | null }) {
  const icon = icons[state ?? ''];
  return icon && <Icon {...icon} size={30} />;
}
