import { StyleSheet, View } from 'react-native';
import { Loader } from '../Loader';
import { ReloadButton } from '../ReloadButton';

type ListEdgeProps = { hasFailed: boolean; load: () => void; height?: number };

/** Where a list ends for now: more is on its way, or didn't arrive and can be asked for again. */
export const ListEdge = ({ hasFailed, load, height = 60 }: ListEdgeProps) => (
  <View style={[styles.edge, { height }]}>{hasFailed ? <ReloadButton onPress={load} /> : <Loader fullScreen={false} />}</View>
);

const styles = StyleSheet.create({ edge: { alignItems: 'center', paddingTop: 8 } });
