import { BCButton, BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoText } from '../../../components/InfoText';
import { ParsedText } from '../../../components/ParsedText';
import { Picture, type PictureSource } from '../../../components/Picture';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

export type IntegrationCard = {
  img: PictureSource;
  title: string;
  subtitle: string;
  /** Colour of the feature icons. */
  color: string;
  itemsIntegration: { icon: GlyphName; text: string }[];
  notConnected: { buttonTitle: string; buttonVariant?: string; handleClick: () => void };
  connected?: { date: string; email?: string; description?: string; textInfo?: ReactNode };
};

export const GenericIntegration = ({ img, title, subtitle, color, itemsIntegration, notConnected, connected }: IntegrationCard) => (
  <BCCard>
    <BCCard.Content p="3" style={styles.card}>
      <Picture source={img} style={styles.picture} />
      <BCText textStyle="title4">{title}</BCText>
      <BCText>{subtitle}</BCText>
      {connected ? (
        <Connected {...connected} />
      ) : (
        <BCButton thin fullwidth variant={notConnected.buttonVariant} onPress={notConnected.handleClick}>
          {notConnected.buttonTitle}
        </BCButton>
      )}
      {itemsIntegration.map(({ icon, text }) => (
        <View key={text} style={styles.item}>
          <View style={styles.icon}>
            <Icon name={icon} size={34} color={color} />
          </View>
          <BCText textStyle="body2" style={styles.itemText}>
            {text}
          </BCText>
        </View>
      ))}
    </BCCard.Content>
  </BCCard>
);

function Connected({ date, email, description, textInfo }: NonNullable<IntegrationCard['connected']>) {
  const t = useT();
  const formatDate = useFormatDate();
  return (
    <>
      <BCDivider light my="0" />
      <View style={styles.connected}>
        <View style={styles.to}>
          <BCText textStyle="title4">{t('integrationsScreen.connected')}</BCText>
          {email && <BCText textStyle="body2">{`${t('withColon', { label: t('integrationsScreen.to') })} ${email}`}</BCText>}
        </View>
        <BCText textStyle="body2">{formatDate(date, 'LL')}</BCText>
      </View>
      <BCDivider light my="0" />
      {description && <ParsedText>{description}</ParsedText>}
      {textInfo && <InfoText renderText={() => textInfo} />}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { width: '60%', height: 120, alignSelf: 'center' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { flex: 2, alignItems: 'center' },
  itemText: { flex: 10, color: themeColors.text },
  connected: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  to: { flex: 1 },
});
