import { BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { themeColors } from '../../utils/themeColors';

type GenericPillProps = ComponentProps<typeof BCContainer> & { title?: string; thin?: boolean };

export const GenericPill = ({ title = '', thin = false, ...container }: GenericPillProps) => (
  <BCContainer
    alignCenter
    alignSelf="flex-start"
    width="auto"
    borderRadius="10px"
    bg={themeColors.main}
    mt="1"
    py={thin ? '1px' : '0'}
    px={thin ? '10px' : '2'}
    {...container}
  >
    <BCText textStyle="body2" color="white" allowFontScaling={!thin} style={thin && styles.thin}>
      {title}
    </BCText>
  </BCContainer>
);

const styles = StyleSheet.create({ thin: { fontSize: 12, lineHeight: 16 } });
