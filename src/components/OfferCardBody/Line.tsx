import { BCIconWrapper, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type LineProps = {
  icon?: ReactNode;
  text?: string | number | null;
  textStyle?: string;
  /** Whether other lines are beside this one, so that it is only as wide as its content. */
  isOnSameLine?: boolean;
};

/** Text with an icon, or nothing if the text is missing. */
export const Line = ({ icon, text, textStyle, isOnSameLine = false }: LineProps) =>
  text || text === 0 ? (
    <View style={[styles.line, isOnSameLine && styles.oneOfSeveral]}>
      {isOnSameLine ? icon : icon && <BCIconWrapper icon={icon} />}
      <BCText ml={1} textStyle={textStyle} style={!isOnSameLine && styles.restOfWidth}>
        {text}
      </BCText>
    </View>
  ) : null;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start' },
  oneOfSeveral: { alignItems: 'center' },
  restOfWidth: { flex: 1 },
});
