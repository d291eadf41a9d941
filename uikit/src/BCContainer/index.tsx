import { View, type ViewProps, type ViewStyle } from 'react-native';
import { type ColorProps, createResolver, type FlexProps, type ShapeProps, type SpacingProps } from '../style';
import { useTheme } from '../theme';

export type BCContainerProps = ViewProps &
  ShapeProps &
  ColorProps &
  SpacingProps &
  FlexProps & {
    /** Children side by side. */
    row?: boolean;
    /** Children centred across the main axis. */
    alignCenter?: boolean;
    /** Children centred along the main axis. */
    justifyCenter?: boolean;
  };

const resolve = createResolver('shape', 'color', 'spacing', 'flex');

/** The spaced box of most layouts. */
export function BCContainerWithDefaultProps({ row, alignCenter, justifyCenter, style, ...props }: BCContainerProps) {
  const theme = useTheme();
  const resolved = resolve<ViewProps>(theme, { width: '100%', bg: 'white', p: 2, ...props });
  return (
    <View
      accessible={false}
      {...resolved.rest}
      style={[packed, resolved.style, row && rowStyle, alignCenter && alignCenterStyle, justifyCenter && justifyCenterStyle, style]}
    />
  );
}

const packed: ViewStyle = { justifyContent: 'flex-start' };
const rowStyle: ViewStyle = { flexDirection: 'row' };
const alignCenterStyle: ViewStyle = { alignItems: 'center' };
const justifyCenterStyle: ViewStyle = { justifyContent: 'center' };
