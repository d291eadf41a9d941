import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { useT } from '../../hooks/useT';
import { headerWithoutBorderStyle, titleStyleBetweenLinks } from '../../navigation/constants';
import { HeaderLink } from '../HeaderLink';

type FormHeader = {
  title: string;
  cancel: () => void;
  save: () => void;
  /** Whether both buttons are disabled because the form is being saved. */
  isSaving?: boolean;
  testIds: { cancel: string; save: string };
  /** Whether there is a line below the header. */
  hasLine?: boolean;
};

/** Sets the header of a form: "Cancel", the title and "Save". */
export function useFormHeader({ title, cancel, save, isSaving = false, testIds, hasLine = false }: FormHeader) {
  const t = useT();
  const navigation = useNavigation();
  const { width } = useWindowDimensions();
  const pressCancel = useEffectEvent(cancel);
  const pressSave = useEffectEvent(save);
  const { cancel: cancelId, save: saveId } = testIds;

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerTitleStyle: titleStyleBetweenLinks(width),
      headerStyle: hasLine ? undefined : headerWithoutBorderStyle,
      headerLeft: () => <HeaderLink text={t('cancel')} testId={cancelId} disabled={isSaving} onPress={() => pressCancel()} />,
      headerRight: () => <HeaderLink text={t('save')} testId={saveId} disabled={isSaving} onPress={() => pressSave()} />,
    });
  }, [navigation, t, width, title, isSaving, cancelId, saveId, hasLine]);
}
