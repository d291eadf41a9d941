import { BCCard, BCDivider, BCLink, BCText, RadioCircle } from '@brcv/brindlecove-shared-react';
import { Fragment, type ReactElement } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { useT } from '../../../hooks/useT';

type Option = { id: number; name: string; picture: ReactElement };
type SelectionCardProps = { options: Option[]; selected: number[]; setSelected: (ids: number[]) => void };

/** List with several selectable options. "Select all" selects only the visible ones. `selected` keeps the order of the presses. */
export function SelectionCard({ options, selected, setSelected }: SelectionCardProps) {
  const t = useT();
  const isJustAll = options.length > 0 && options.length === selected.length && options.every(({ id }) => selected.includes(id));
  const toggle = (id: number) => setSelected(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id]);

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.room}>
      <BCCard p="2">
        <BCLink onPress={() => setSelected(isJustAll ? [] : options.map(({ id }) => id))}>
          {t(`assignFromRotamint.${isJustAll ? 'unselectAll' : 'selectAll'}`)}
        </BCLink>
        {options.map(({ id, name, picture }, index) => (
          <Fragment key={id}>
            {index > 0 && <BCDivider light m="0" />}
            <TouchableOpacity
              accessibilityRole="checkbox"
              aria-checked={selected.includes(id)}
              style={styles.row}
              onPress={() => toggle(id)}
            >
              <RadioCircle selected={selected.includes(id)} />
              {picture}
              <BCText style={styles.name}>{name}</BCText>
            </TouchableOpacity>
          </Fragment>
        ))}
      </BCCard>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  room: { padding: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52 },
  name: { flex: 1 },
});
