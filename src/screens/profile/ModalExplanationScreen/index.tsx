import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { BottomInset } from '../../../components/BottomInset';
import { ParsedText } from '../../../components/ParsedText';
import { themeColors } from '../../../utils/themeColors';

export type Explanation = { headerTitle?: string; title?: string; text?: string };

/** Screen with a long explanation. Its parameters are translated texts, not keys. */
export function ModalExplanation({ route }: StaticScreenProps<Explanation | undefined>) {
  const navigation = useNavigation();
  const { headerTitle = '', title, text } = route.params ?? {};

  useLayoutEffect(() => {
    navigation.setOptions({
      title: headerTitle,
      headerLeft: () => <BackArrowButton customIconName="xmark" customIconSize={24} onPress={navigation.goBack} />,
    });
  }, [navigation, headerTitle]);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <BCCard p="2">
        <BCText textStyle="title2" mb="2">
          {title}
        </BCText>
        <ParsedText textStyle="body1" color="text" linkColor={themeColors.main}>
          {text}
        </ParsedText>
      </BCCard>
      <BottomInset />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: themeColors.screen }, content: { padding: 12 } });
