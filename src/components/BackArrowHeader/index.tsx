import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { defaultScreenOptions, headerWithoutBorderStyle } from '../../navigation/constants';
import { BackArrowButton } from '../BackArrowButton';

type BackArrowHeader = {
  title: string;
  /** What the arrow does; without it, it leaves the screen. */
  goBack?: () => void;
  testId?: string;
  /** Draws the title in another way than the stack does. */
  renderTitle?: (props: { children: string }) => ReactNode;
  renderRight?: () => ReactNode;
  /** Under the header. */
  hasLine?: boolean;
};

/** The usual header: the back arrow, the title, and perhaps an icon on the right. */
export function useBackArrowHeader({ title, goBack, testId, renderTitle, renderRight, hasLine = false }: BackArrowHeader) {
  const navigation = useNavigation();
  const press = useEffectEvent(() => (goBack ? goBack() : navigation.goBack()));

  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerTitle: renderTitle ?? defaultScreenOptions.headerTitle,
      headerStyle: hasLine ? undefined : headerWithoutBorderStyle,
      headerLeft: () => <BackArrowButton testId={testId} onPress={() => press()} />,
      headerRight: renderRight,
    });
  }, [navigation, title, testId, renderTitle, renderRight, hasLine]);
}
