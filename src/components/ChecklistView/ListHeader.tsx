import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../hooks/useT';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { GetServerTranslation } from '../GetServerTranslation';
import { MandatoryPill } from '../MandatoryPill';
import { CHECKLIST_TEXTS } from './ChecklistItem';

type ListHeaderProps = {
  title?: string | null;
  isMandatory?: boolean;
  /** Number of items that keep the job from being completed. */
  missingCount: number;
  highlightFirstUncompletedItem: () => void;
};

/** Title of the checklist, with a button that translates the whole list, and a warning about missing items. */
export const ListHeader = ({ title, isMandatory, missingCount, highlightFirstUncompletedItem }: ListHeaderProps) => (
  <View style={styles.header}>
    {title && (
      <View style={styles.title}>
        <View style={styles.text}>
          <GetServerTranslation text={title} textStyle="title4" buttonPosition="top" buttonBackground="white" masterKey={CHECKLIST_TEXTS} />
        </View>
        {isMandatory && <MandatoryPill alignSelf="flex-end" mt="0" />}
      </View>
    )}
    {missingCount > 0 && (
      <>
        <MandatoryChecklistPrompt />
        <MissingItems count={missingCount} onPress={highlightFirstUncompletedItem} />
      </>
    )}
  </View>
);

function MandatoryChecklistPrompt() {
  const t = useT();
  return (
    <View style={styles.prompt}>
      <Icon name="triangle-exclamation" size={20} color={themeColors.white} />
      <View style={styles.text}>
        <BCText textStyle="headline1" color="white">
          {t('editProjectScreen.checklist.checklistRequired')}
        </BCText>
        <BCText color="white">{t('editProjectScreen.checklist.checkAllItems')}</BCText>
      </View>
    </View>
  );
}

function MissingItems({ count, onPress }: { count: number; onPress: () => void }) {
  const t = useT();
  return (
    <TouchableOpacity {...setTestId('checklist-missing-items')} accessibilityRole="button" style={styles.missing} onPress={onPress}>
      <Icon name="triangle-exclamation" size={16} color={themeColors.redError} />
      <BCText color="error">{t('editProjectScreen.checklist.itemsAreNotCompleted', { count })}</BCText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  header: { padding: 10, gap: 8 },
  title: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  text: { flexShrink: 1 },
  prompt: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 4, backgroundColor: themeColors.warning },
  missing: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
});
