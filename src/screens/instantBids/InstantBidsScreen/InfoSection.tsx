import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';

type InfoSectionProps = { title: string; infoText: string; children: ReactNode };

export const InfoSection = ({ title, infoText, children }: InfoSectionProps) => (
  <View style={styles.row}>
    <View style={[styles.cell, styles.grey]}>
      <BCText textStyle="headline1">{title}</BCText>
      <BCText textStyle="body2" color={themeColors.midGrey}>
        <Icon isInText name="circle-info" size={12} color={themeColors.blueInfo} />
        {'  '}
        {infoText}
      </BCText>
    </View>
    <View style={[styles.cell, styles.centred]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: themeColors.greyLineDivider },
  cell: { width: '45%', gap: 4, justifyContent: 'center', padding: 12 },
  grey: { width: '55%', paddingLeft: 24, paddingRight: 4, backgroundColor: themeColors.lightGrey },
  centred: { alignItems: 'center' },
});
