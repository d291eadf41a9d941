import { BCCard, BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { CheckBox } from '../CheckBox';
import { ColoredButton } from './ColoredButton';

export const ColorSet = { INFO: 'info', WARNING: 'warning' } as const;

const colorSets = {
  [ColorSet.INFO]: { card: '#1565C0', button: '#378FF4' },
  [ColorSet.WARNING]: { card: '#F57846', button: '#F5946C' },
};

type GenericPromptProps = ComponentProps<typeof BCContainer> & {
  description?: ReactNode;
  /** Replaces `description`. */
  renderDescription?: () => ReactNode;
  action?: () => void;
  actionLabel?: string;
  action2?: (() => void) | null;
  actionLabel2?: string;
  /** Whether to show a spinner instead of the buttons. */
  loading?: boolean;
  customColorSet?: (typeof ColorSet)[keyof typeof ColorSet];
  /** Called when the cleaner hides the prompt for good, one second after the tick so that the tick is visible. */
  handleHideGenericPrompt?: () => void;
  shouldHideGenericPrompt?: boolean;
  baseTestId?: string;
};

/** Coloured card that asks the cleaner to do something, with up to two buttons. */
export function GenericPrompt({
  description,
  renderDescription,
  action,
  actionLabel,
  action2 = () => {},
  actionLabel2,
  loading = false,
  customColorSet,
  handleHideGenericPrompt,
  shouldHideGenericPrompt = false,
  baseTestId,
  ...container
}: GenericPromptProps) {
  const t = useT();
  const [isTicked, setIsTicked] = useState(false);
  if (shouldHideGenericPrompt) return null;

  const colors = colorSets[customColorSet === ColorSet.INFO ? ColorSet.INFO : ColorSet.WARNING];

  const hide = () => {
    setIsTicked(true);
    setTimeout(() => handleHideGenericPrompt?.(), 1000);
  };

  const buttons = (
    <>
      <ColoredButton thin fullwidth bg={colors.button} onPress={action} {...setTestId(baseTestId && `${baseTestId}-action1`)}>
        {actionLabel}
      </ColoredButton>
      {actionLabel2 && action2 && (
        <ColoredButton thin fullwidth mt="2" bg={colors.button} onPress={action2} {...setTestId(baseTestId && `${baseTestId}-action2`)}>
          {actionLabel2}
        </ColoredButton>
      )}
    </>
  );

  return (
    <BCContainer bg="transparent" p="0" pb="1" {...container}>
      <BCCard bg={colors.card}>
        <BCCard.Content style={styles.content}>
          {renderDescription?.() ?? <BCText color="white">{description}</BCText>}
          {(actionLabel || actionLabel2) && (
            <View accessible={false}>
              {loading ? (
                <View style={[styles.spinner, { height: actionLabel && actionLabel2 ? 90 : 40 }]}>
                  <ActivityIndicator size="small" color={themeColors.white} />
                </View>
              ) : (
                buttons
              )}
            </View>
          )}
          {handleHideGenericPrompt && (
            <CheckBox checked={isTicked} onChange={hide} label={t('dontShowMessage')} labelColor={themeColors.white} />
          )}
        </BCCard.Content>
      </BCCard>
    </BCContainer>
  );
}

const styles = StyleSheet.create({ content: { gap: 12 }, spinner: { justifyContent: 'center' } });

export { ColoredButton } from './ColoredButton';
