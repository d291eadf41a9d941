import { View, type ViewProps } from 'react-native';
import { createResolver, type SpacingProps } from '../style';
import { useTheme } from '../theme';

const resolve = createResolver('spacing');

/** A horizontal rule between rows. */
export function BCDivider({ light, style, ...props }: ViewProps & SpacingProps & { light?: boolean }) {
  const resolved = resolve<ViewProps>(useTheme(), props.m === undefined ? { my: 2, ...props } : props);
  return (
    <View
      {...resolved.rest}
      style={[{ width: '100%', borderBottomWidth: 1, borderBottomColor: light ? '#F0F0F0' : '#C8C7CC' }, resolved.style, style]}
    />
  );
}
