import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { defaultScreenOptions, headerWithoutBorderStyle } from '../../navigation/constants';
import { BackArrowButton } from '../BackArrowButton';

type BackArrowHeader = {
  title: string;
  /** Called when the arrow is pressed, instead of going back. */
  goBack?: () => void;
  testId?: string;
  renderTitle?: (props: { children: string }) => ReactNode;
  renderRight?: () => ReactNode;
  /** Whether there is a line below the header. */
  hasLine?: boolean;
};

/** Sets the standard header: a back arrow, the title and an optional icon on the right. */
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
