/*
 * Shows the contractor's short bio from the store in a titled card, with 80 as its text limit and
 * an empty text if there is no bio; readonly disables the collapsible text.
 */
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { TextCollapsible } from '../../../components/TextCollapsible';
import { useAppSelector } from '../../../reducers/store';
import { themeColors } from '../../../utils/themeColors';
import { ContentCard } from './ContentCard';

export function BioCard({ readonly = false }: { readonly?: boolean }) {
  const shortBio = useAppSelector((state) => state.contractor.shortBio);
  return (
    <ContentCard title="Bio" titleIcon={<Icon name="clipboard-user-regular" size={22} color={themeColors.midGrey} />} mt="4">
      <TextCollapsible text={shortBio ?? ''} maxLimitText={80} disabled={readonly} />
    </ContentCard>
  );
}
