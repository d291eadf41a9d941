import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';

type SuccessfulConfirmationProps = { children?: ReactNode; hideSuccessTitle?: boolean; close?: () => void };

export function SuccessfulConfirmation({ children, hideSuccessTitle = false, close }: SuccessfulConfirmationProps) {
  const t = useT();
  return (
    <View style={styles.column}>
      <Icon name="circle-check-regular" size={60} color={themeColors.success} />
      {!hideSuccessTitle && <BCText textStyle="title1">{t('success')}</BCText>}
      {children}
      <BCButton fullwidth thin onPress={close}>
        {t('ok')}
      </BCButton>
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 16 } });
