import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ProjectTypesImage } from '../../../../components/ProjectTypesImage';
import type { Customer, CustomerProperty } from '../../../../services/customers';
import type { ProjectType } from '../../../../services/projects';
import { PROJECT_TYPE_ID } from '../../../../utils/projectTypes';
import { hasAgreedPrice } from '../../../../utils/propertyPrices';
import { themeColors } from '../../../../utils/themeColors';
import { capitalize, compareTexts } from '../../../../utils/wording';
import { AgreedPrice } from './AgreedPrice';

export type ProjectTypeProps = {
  customer: Customer;
  property: CustomerProperty;
  /** Index among the customer's properties. */
  propertyIndex: number;
  triggerPriceRequestCancelConfirmation: (requestId: number, projectType: ProjectType) => void;
};

/** Lists the cleaner's roles at a property, except cleaning. */
export function ProjectTypeList({ projectTypes, ...element }: ProjectTypeProps & { projectTypes?: ProjectType[] | null }) {
  const others = projectTypes?.filter(({ id }) => id !== PROJECT_TYPE_ID.cleaning) ?? [];
  const sorted = [...others].sort((a, b) => compareTexts(a.translated_key, b.translated_key));
  return sorted.map((projectType, i) => (
    <ProjectTypeElement key={projectType.id} {...element} projectType={projectType} noDivider={i === sorted.length - 1} />
  ));
}

export function ProjectTypeElement({
  projectType,
  noDivider = false,
  ...props
}: ProjectTypeProps & { projectType: ProjectType; noDivider?: boolean }) {
  if (!projectType.key) return null;
  return (
    <View style={styles.element}>
      <View style={styles.row}>
        <View style={styles.picture}>
          <ProjectTypesImage type={projectType.key} size={10} />
        </View>
        <BCText style={styles.name}>{capitalize(projectType.translated_key)}</BCText>
      </View>
      {hasAgreedPrice(projectType.key) && <AgreedPrice {...props} projectType={projectType} />}
      {!noDivider && <BCDivider light my="0" />}
    </View>
  );
}

const styles = StyleSheet.create({
  element: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: {
    width: 17,
    height: 17,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: themeColors.white,
  },
  name: { flex: 1 },
});
