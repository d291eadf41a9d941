import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type SettingsCardProps = { title: string; titleTestId?: string; bidsEnabled: boolean; children: ReactNode };

export const SettingsCard = ({ title, titleTestId, bidsEnabled, children }: SettingsCardProps) => (
  <BCCard style={!bidsEnabled && styles.faint}>
    <BCText textStyle="title3" p="3" {...setTestId(titleTestId)}>
      {title}
    </BCText>
    {children}
  </BCCard>
);

export const accentOf = (bidsEnabled: boolean) => (bidsEnabled ? themeColors.bidBanners.purple : themeColors.midGrey);

const styles = StyleSheet.create({ faint: { opacity: 0.5 } });
