import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Photo } from '@brcv/brindlecove-shared-react/Photo';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { ChecklistItemRecord } from '../../../services/job';
import { isItemDone } from '../../../utils/checklist';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { GetServerTranslation } from '../../GetServerTranslation';
import { ChecklistDetailsTestIDs as ids } from '../testIds';
import { CHECKLIST_TEXTS, type ItemActions } from '.';

type ItemDescriptionProps = {
  item: ChecklistItemRecord;
  isStatic: boolean;
  /** Whether the item is marked because it keeps the job from being completed. */
  isMissing: boolean;
  hasDivider: boolean;
  baseTestId: string;
  actions: ItemActions;
};

export function ItemDescription({ item, isStatic, isMissing, hasDivider, baseTestId, actions }: ItemDescriptionProps) {
  const { description, photo_url, note_required } = item;
  const guidancePhoto = photo_url !== '0' && photo_url;
  return (
    <View style={styles.cell}>
      <View style={styles.row}>
        {guidancePhoto ? <GuidancePhoto url={guidancePhoto} onPress={() => actions.openGuidancePhoto(guidancePhoto)} /> : null}
        <View style={styles.text}>
          <GetServerTranslation
            text={description}
            masterKey={CHECKLIST_TEXTS}
            showButtonRule={false}
            textColor={isMissing ? 'error' : 'text'}
            textNativeStyled={isItemDone(item) && styles.done}
          />
          {Boolean(note_required) && <CommentRequired error={isMissing} />}
        </View>
        {!isStatic && <MenuButton testId={`${baseTestId}-${ids.OPTIONS}`} onPress={() => actions.openMenu(item)} />}
      </View>
      {hasDivider && <BCDivider light my="0" />}
    </View>
  );
}

function GuidancePhoto({ url, onPress }: { url: string; onPress: () => void }) {
  const { width } = useWindowDimensions();
  const side = Math.min(Math.floor(width / 10) - 6, 32);
  return (
    <TouchableOpacity {...setTestId('checklist-guidance-photo')} accessibilityRole="button" hitSlop={6} onPress={onPress}>
      <Photo uri={url} style={[styles.photo, { width: side, height: side }]} />
    </TouchableOpacity>
  );
}

function CommentRequired({ error }: { error: boolean }) {
  const t = useT();
  return (
    <View style={styles.comment}>
      <Icon name="pencil" size={14} color={error ? themeColors.redError : themeColors.main} />
      <BCText textStyle="body2" color={error ? 'error' : themeColors.main}>
        {t('errors.commentRequired')}
      </BCText>
    </View>
  );
}

const MenuButton = ({ testId, onPress }: { testId: string; onPress: () => void }) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="button" hitSlop={7} style={styles.menu} onPress={onPress}>
    <Icon name="ellipsis-vertical" size={16} color={themeColors.white} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cell: { flex: 1 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 10, paddingRight: 12 },
  photo: { borderRadius: 4 },
  text: { flex: 1 },
  done: { textDecorationLine: 'line-through' },
  comment: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  menu: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    borderRadius: 15,
    backgroundColor: themeColors.main,
  },
});
