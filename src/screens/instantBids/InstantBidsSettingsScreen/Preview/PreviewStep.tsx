/*
 * Lets the user page through the templates and see two example bids for each, one for a standard
 * and one for a larger home. The position in the list is local state that the two arrow buttons
 * move by one. The other props pass through unchanged to both `PriceOverview` elements, which do
 * the calculation and the layout.
 */
import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InstantBidIcon } from '../../../../components/InstantBidIcon';
import { useT } from '../../../../hooks/useT';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { generateTemplateTitle } from '../generateTemplateTitle';
import { instantBidsTestIds as ids } from '../testIds';
import { usePageView } from '../usePageView';
import type { Template } from '../wizard';
import { ArrowButton } from './ArrowButton';
import { PriceOverview, type PriceOverviewProps } from './PriceOverview';

/**
 * `template` and `isLarger` are left out because this step sets them itself for each
 * `PriceOverview`.
 */
type PreviewStepProps = Omit<PriceOverviewProps, 'template' | 'isLarger'> & { templates: Template[] };

/** Shows example bids for one property size at a time. */
export function PreviewStep({ templates, ...settings }: PreviewStepProps) {
  const t = useT();
  // Index into `templates`. The arrows keep it between 0 and `templates.length - 1`: with three
  // templates the right arrow is disabled at 2. It starts at 0 again whenever the step is mounted
  // anew.
  const [position, setPosition] = useState(0);
  const template = templates[position];
  usePageView('Preview Bids step');
  // Covers an empty list and a list that has become shorter than `position`. It must stay below
  // the hooks, which have to run in the same order on each render.
  if (!template) return null;

  return (
    <View style={styles.step}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <BCText textStyle="title3" textAlign="center" px="3" {...setTestId(ids.PREVIEW_YOUR_BID_SETTINGS)}>
          {t('previewInstantBids.title')}
        </BCText>
        <BCText textAlign="center" px="3">
          {t('previewInstantBids.subtitle')}
        </BCText>
        <BCCard>
          <BCCard.Content p="3" style={styles.card}>
            <InstantBidIcon size={25} />
            <BCText textStyle="title3" textAlign="center" color={themeColors.bidBanners.purple}>
              {generateTemplateTitle(t, template)}
            </BCText>
            <PriceOverview {...settings} template={template} />
            <PriceOverview {...settings} template={template} isLarger />
          </BCCard.Content>
        </BCCard>
      </ScrollView>
      <ArrowButton
        direction="left"
        disabled={position === 0}
        onPress={() => setPosition(position - 1)}
        testId={ids.PREVIEW_BID_LEFT_BUTTON}
      />
      <ArrowButton
        direction="right"
        disabled={position === templates.length - 1}
        onPress={() => setPosition(position + 1)}
        testId={ids.PREVIEW_BID_RIGHT_BUTTON}
      />
    </View>
  );
}

/**
 * `step` fills the height so that the arrows, which are placed outside the scroll view, stay in
 * place while the card scrolls.
 */
const styles = StyleSheet.create({
  step: { flex: 1 },
  page: { gap: 16, paddingTop: 26, paddingBottom: 16, paddingHorizontal: 24 },
  card: { alignItems: 'center', gap: 12 },
});
