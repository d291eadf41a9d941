/*
 * Frames one factor of the access level with a tag, a collapsible text and a footer that opens a
 * longer explanation on its own screen. The wording comes from the translation group that factor
 * selects, so a new factor needs the same set of keys there. The caller supplies the middle as
 * children, for which Figure offers a large number with an optional percentage and trend icon.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextCollapsible } from '../../../components/TextCollapsible';
import { useT } from '../../../hooks/useT';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';
import { webPages } from '../../../utils/webPages';
import { ContentCard } from './ContentCard';
import { StateIcon } from './StateIcon';

type FactorCardProps = {
  /** Key of the card's translations. */
  factor: 'customersRetainedCard' | 'responseTimeCard' | 'reviewsCard';
  /**
   * Chooses white on the full success colour for the tag; otherwise 33 is appended to that colour.
   * On a six-digit hex colour this is the alpha value: 0x33 is 51 of 255, or 20% opacity.
   */
  hasHighImpact?: boolean;
  /**
   * Reaches the footer and the collapsible text but not the children, which must be disabled by
   * whoever passes them.
   */
  readonly?: boolean;
  children: ReactNode;
};

/** Factor that influences the access level, with a link to an explanation. */
export function FactorCard({ factor, hasHighImpact = false, readonly = false, children }: FactorCardProps) {
  const t = useT();
  // The article is passed with every key, so any text of the group can interpolate it.
  const text = (key: string) => t(`marketplaceProfile.profileScreen.${factor}.${key}`, { article: webPages.successfulCleaner });
  const explain = () =>
    navigate('ModalExplanationScreen', { headerTitle: text('modalHeaderTitle'), title: text('modalTitle'), text: text('modalText') });
  return (
    <View style={styles.room}>
      <ContentCard
        withoutShadow
        bgColor={themeColors.lightGrey}
        tagText={text('tagText')}
        tagTextColor={hasHighImpact ? themeColors.white : themeColors.text}
        tagBackgroundColor={hasHighImpact ? themeColors.success : `${themeColors.success}33`}
        footerText={text('modalTitle')}
        footerIcon={<Icon isInText name="lightbulb" size={16} color={themeColors.main} />}
        footerOnPress={explain}
        readonly={readonly}
      >
        {children}
        <TextCollapsible text={text('text')} textAlign="center" disabled={readonly} />
      </ContentCard>
    </View>
  );
}

/**
 * StateIcon knows up_state, down_state and equal_state; for another value, null or undefined it
 * draws nothing.
 */
type FigureProps = { icon: ReactNode; value: string | number; percentage?: number | null; state?: string | null; title: string };

/**
 * Number() maps null to 0 and undefined to NaN, and neither is greater than 0, so a missing
 * percentage is hidden just like 0 or a negative one. A percentage of 12 is shown as 12%.
 */
export const Figure = ({ icon, value, percentage, state, title }: FigureProps) => (
  <>
    <View style={styles.figure}>
      {icon}
      <BCText style={styles.value}>{value}</BCText>
      {Number(percentage) > 0 && <BCText>{`${percentage}%`}</BCText>}
      <StateIcon state={state} />
    </View>
    <BCText textStyle="headline1" textAlign="center" mb="1">
      {title}
    </BCText>
  </>
);

const styles = StyleSheet.create({
  room: { marginTop: 16 },
  figure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  value: { fontFamily: 'Muli-Bold', fontSize: 56, lineHeight: 68 },
});
