import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader';
import { ReloadButton } from '../ReloadButton';

type ListEdgeProps = { hasFailed: boolean; load: () => void; height?: number };

/** End of a list that has more rows: a spinner, or a reload button if loading has failed. */
export const ListEdge = ({ hasFailed, load, height = 60 }: ListEdgeProps) => (
  <View style={[styles.edge, { height }]}>{hasFailed ? <ReloadButton onPress={load} /> : <Loader fullScreen={false} />}</View>
);

const styles = StyleSheet.create({ edge: { alignItems: 'center', paddingTop: 8 } });
