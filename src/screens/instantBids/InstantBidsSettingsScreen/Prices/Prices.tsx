/*
 * Lists one fee form per template for the base cleaning fees. It reads from the store whether the
 * contractor is a marketplace cleaner, gets the matching minimum bid from `useBids`, and hands the
 * same minimum to each form. Edits go straight to the parent through the passed props.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { ScrollView, StyleSheet } from 'react-native';
import { useBids } from '../../../../hooks/useBids';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { setTestId } from '../../../../utils/testIds';
import { instantBidsTestIds as ids } from '../testIds';
import { usePageView } from '../usePageView';
import type { Template } from '../wizard';
import { TemplateForm, type TemplateFormProps } from './TemplateForm';

/**
 * Leaves out the three props that this list fills in for each form; the rest are passed on as they
 * are.
 */
type PricesProps = Omit<TemplateFormProps, 'index' | 'template' | 'minBidValue'> & { templates: Template[] };

export function Prices({ templates, ...form }: PricesProps) {
  const t = useT();
  const isFromMarketplace = useAppSelector((state) => state.contractor.isMarketplaceCleaner);
  const { minBidValue } = useBids({ isFromMarketplace });
  usePageView('Base cleaning fees page');

  // The template's id is the key, so a form keeps its input state if the order changes. The index
  // is passed on for the test ids.
  return (
    <ScrollView showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <BCText textStyle="title3" {...setTestId(ids.SET_UP_YOUR_BASE_CLEANING_FEES)}>
        {t('instantBidsType.baseCleaning.title')}
      </BCText>
      <BCText>{t('instantBidsType.baseCleaning.description')}</BCText>
      {templates.map((template, index) => (
        <TemplateForm key={template.id} {...form} index={index} template={template} minBidValue={minBidValue} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 16, paddingTop: 26, paddingHorizontal: 16 } });
