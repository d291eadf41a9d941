import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { BackArrowButton } from '../../src/components/BackArrowButton';
import { ChatButton } from '../../src/components/ChatButton';
import { Dot } from '../../src/components/Dot';
import { OpenMapButton } from '../../src/components/OpenMapButton';
import { OptionRow } from '../../src/components/OptionRow';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';

const customers = <Icon name="user" size={20} color={themeColors.main} />;

export const AppButtons = () => (
  <NavigationContainer>
    <Sample title="Back, and close a page">
      <View style={styles.row}>
        <BackArrowButton />
        <BackArrowButton customIconName="xmark-regular" withoutStyles />
        <View style={styles.dark}>
          <BackArrowButton inverted />
        </View>
      </View>
    </Sample>
    <Sample title="Chat: round, smaller, disabled, full width">
      <View style={styles.row}>
        <ChatButton userId={7} />
        <ChatButton userId={7} smaller />
        <ChatButton />
      </View>
      <View style={styles.column}>
        <ChatButton userId={7} alternative />
        <ChatButton alternative />
      </View>
    </Sample>
    <Sample title="Open in maps">
      <OpenMapButton latitude={40.5} longitude={-3.25} />
    </Sample>
    <Sample title="Rows of a menu">
      <OptionRow icon={customers} text="My customers" />
      <OptionRow icon={customers} text="A row whose text is too long for a single line of a phone" customMainColor={themeColors.red} />
    </Sample>
    <Sample title="Status dots">
      <View style={styles.row}>
        <Dot color={themeColors.green} label="Accepted" />
        <Dot color={themeColors.red} />
      </View>
    </Sample>
  </NavigationContainer>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  dark: { backgroundColor: themeColors.main },
  column: { gap: 8, marginTop: 16 },
});
