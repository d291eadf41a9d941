import { StyleSheet } from 'react-native';
import { BCText } from '../BCText';

/** Number of typed characters. It turns red near the end of a long text, or beyond the end of a short one. */
export function Counter({ count, maxLength }: { count: number; maxLength: number }) {
  const limit = maxLength <= 20 ? maxLength : maxLength - 20;
  return (
    <BCText color="gray" pl={2} pt={2} style={styles.counter} textAlign="right">
      <BCText color={count <= limit ? 'gray' : 'red'} style={styles.counter}>
        {count}
      </BCText>
      /{maxLength}
    </BCText>
  );
}

const styles = StyleSheet.create({ counter: { fontSize: 14, lineHeight: 14 } });
