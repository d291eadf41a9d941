/*
 * Shows the localized price under a label that names the project type, and renders nothing when
 * there is no price to show.
 */
import { useT } from '../../../../hooks/useT';
import type { ProjectState } from '../../../../reducers/project';
import { BoxElementList, ElementIcon, LabelAndValue, Line } from './frame';

export type ElementPriceProps = Pick<ProjectState, 'projectType' | 'priceLocalized'>;

export function ElementPrice({ projectType, priceLocalized }: ElementPriceProps) {
  const t = useT();
  if (!priceLocalized) return null;
  const label = t('projectDetailsScreen.projectTypePrice', { projectType: projectType?.translated_key });
  return (
    <BoxElementList>
      <Line
        icon={<ElementIcon name="credit-card" />}
        text={
          <LabelAndValue label={label} textStyle="title4">
            {priceLocalized}
          </LabelAndValue>
        }
      />
    </BoxElementList>
  );
}
