import { BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import type { TextStyleName } from '@brcv/brindlecove-shared-react/theme';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { componentTestIds, setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';
import { Picture, type PictureSource } from '../Picture';

type EmptyScreenProps = { imageUri: PictureSource; title?: string; subTitle?: string; titleStyle?: TextStyleName; children?: ReactNode };

/** Placeholder for an empty list. */
export const EmptyScreen = ({ imageUri, title, subTitle, titleStyle = 'title2', children }: EmptyScreenProps) => (
  <BCContainer flex={1} alignCenter justifyCenter bg={themeColors.screen}>
    <Picture source={imageUri} style={styles.picture} />
    <BCText mt="2" textAlign="center" textStyle={titleStyle} {...setTestId(componentTestIds.EMPTY_SCREEN_TITLE)}>
      {title}
    </BCText>
    <BCText textAlign="center" {...setTestId(componentTestIds.EMPTY_SCREEN_SUBTITLE)}>
      {subTitle}
    </BCText>
    {children}
  </BCContainer>
);

const styles = StyleSheet.create({ picture: { width: '60%', height: 80 } });
