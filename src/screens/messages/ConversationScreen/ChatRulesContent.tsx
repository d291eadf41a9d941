import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

const text = (key: string) => `newChat.conversationScreen.chatRules.${key}`;

export function ChatRulesContent({ goToTermsAndConditions }: { goToTermsAndConditions: () => void }) {
  const t = useT();
  return (
    <BCCard style={styles.card}>
      <BCText textStyle="title3">{t(text('howToUse'))}</BCText>
      <Rule icon="check" color={themeColors.main} title={t(text('askQuestions'))}>
        <BCText color={themeColors.gray}>{t(text('askAboutTheRequest'))}</BCText>
      </Rule>
      <Rule icon="ban" color={themeColors.red} title={t(text('dontSharePersonalInfo'))}>
        <ParsedText color={themeColors.gray} linkColor={themeColors.main} customLinkPress={{ goToChatTerms: goToTermsAndConditions }}>
          {t(text('againstOurTerms'))}
        </ParsedText>
      </Rule>
      <Rule icon="check" color={themeColors.main} title={t(text('askCustomerToAccept'))}>
        <BCText color={themeColors.gray}>{t(text('askCustomerToAcceptFirst'))}</BCText>
      </Rule>
    </BCCard>
  );
}

type RuleProps = { icon: GlyphName; color: string; title: string; children: ReactNode };

const Rule = ({ icon, color, title, children }: RuleProps) => (
  <View style={styles.rule}>
    <Icon name={icon} size={18} color={color} style={styles.icon} />
    <View style={styles.text}>
      <BCText textStyle="headline1">{title}</BCText>
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16, padding: 16 },
  rule: { flexDirection: 'row', gap: 12 },
  icon: { width: 20, marginTop: 3, textAlign: 'center' },
  text: { flex: 1, gap: 4 },
});
