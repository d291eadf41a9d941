import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BottomInset } from '../../../components/BottomInset';
import { ModalHeader } from '../../../components/ModalHeader';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

type Section = { subtitle: string; description?: string };

/** The marketplace's terms, for reading only. */
export function TermsAndConditions() {
  const t = useT();
  const navigation = useNavigation();
  const getToken = <Result = string>(key: string) => t<Result>(`marketplaceTermsAndConditions.${key}`);
  return (
    <View style={styles.screen}>
      <ModalHeader crossSide="left" title={getToken('termsAndConditions')} close={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <BCCard p="3">
          <BCText textStyle="caption2">{getToken('title')}</BCText>
          <BCText textStyle="body2" mb="3">
            {getToken('agreementExplanation')}
          </BCText>
          {Object.entries(getToken<Record<string, Section>>('sections')).map(([key, { subtitle, description }]) => (
            <Fragment key={key}>
              <BCText textStyle="caption2">{subtitle}</BCText>
              {description ? (
                <BCText textStyle="body2" mb="2">
                  {description}
                </BCText>
              ) : null}
            </Fragment>
          ))}
        </BCCard>
        <BottomInset />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen }, content: { padding: 16 } });
