import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { BCText } from '../BCText';
import { Icon } from '../Icon';

type VoidableRowProps = { voidText: string; onVoid?: () => void; children: ReactNode };

/** Row that reveals the void action when it is swiped to the left. */
export function VoidableRow({ voidText, onVoid, children }: VoidableRowProps) {
  const renderVoidAction = (_progress: unknown, _translation: unknown, row: SwipeableMethods) => (
    <View style={styles.panel}>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.action}
        onPress={() => {
          row.close();
          onVoid?.();
        }}
      >
        <Icon name="arrow-rotate-left" size={30} color="white" />
        <BCText allowFontScaling={false} color="white" mt={1}>
          {voidText}
        </BCText>
      </TouchableOpacity>
    </View>
  );

  return (
    <Swipeable friction={3} leftThreshold={30} rightThreshold={40} containerStyle={styles.row} renderRightActions={renderVoidAction}>
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'visible' },
  panel: { width: 100, backgroundColor: '#8A8A8F', borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  action: { flex: 1, width: 100, alignItems: 'center', justifyContent: 'center' },
});
