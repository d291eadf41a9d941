/*
 * Renders a gallery of the shared library's controls, grouped under titled samples. The values of
 * the controls that can be changed live in `Controls` itself: a press or a keystroke calls a
 * setter, and the whole gallery renders again with the new state. Variants of one control mostly
 * share a single state, so changing one of them shows how its siblings display the same value. The
 * badges hold no state and depend on their props alone.
 */
import { BCBadge, BCCheckbox, BCMoney, BCRadioButtons, BCSearchBar, BCSlider, BCSwitch, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { Sample } from '../Sample';

export function Controls() {
  const [isOn, setIsOn] = useState(true);
  // Five of the six checkboxes read this value, so ticking one passes the new value to the other
  // four. The disabled one gets a constant true instead.
  const [isTicked, setIsTicked] = useState(false);
  const [search, setSearch] = useState('');
  // Both sliders read and write this number, so moving one also hands its value to the other.
  const [distance, setDistance] = useState(3);
  const [chosen, setChosen] = useState(0);
  // Held as text, not as a number. Two of the three money fields can edit it; the third has no
  // setter and just follows.
  const [money, setMoney] = useState('0.00');
  // The updater form starts from the latest state, so two presses handled before the next render
  // still cancel out: false, true, false.
  const toggle = () => setIsTicked((ticked) => !ticked);

  // Rebuilt on each render because `value` is derived from `chosen`: when that is 1, the entries
  // get false and true, so exactly one is on. Both radio groups receive this same array.
  const options = ['Per project', 'Per hour'].map((label, index) => ({
    label,
    value: chosen === index,
    onPress: () => setChosen(index),
  }));

  return (
    <>
      <Sample title="Switch">
        <BCSwitch value={isOn} onValueChange={setIsOn} testID="demo-switch" />
      </Sample>
      <Sample title="Checkboxes: normal, dash, error, disabled, small, long label">
        <BCCheckbox haptic mb="2" value={isTicked} onPress={toggle} testId="demo-checkbox">
          <BCText>I clean with my own supplies</BCText>
        </BCCheckbox>
        <BCCheckbox mb="2" isIndeterminate value={isTicked} onPress={toggle}>
          <BCText>Some of them</BCText>
        </BCCheckbox>
        <BCCheckbox mb="2" error value={isTicked} onPress={toggle}>
          <BCText>Error</BCText>
        </BCCheckbox>
        <BCCheckbox mb="2" disabled value onPress={toggle}>
          <BCText>Disabled</BCText>
        </BCCheckbox>
        <BCCheckbox mb="2" small value={isTicked} onPress={toggle}>
          <BCText>Small</BCText>
        </BCCheckbox>
        <BCCheckbox small isIndeterminate value={isTicked} onPress={toggle}>
          <BCText>Small, with a label that is so long that it has to go on in a second line on every phone</BCText>
        </BCCheckbox>
      </Sample>
      <Sample title="Money">
        <BCMoney label="Without a sign, at most 9 characters" price={money} setDisplayPrice={setMoney} maxLength={9} />
      </Sample>
      <Sample title="Money: sign, error, not editable">
        <BCMoney label="Your bid" unit="$ " price={money} setDisplayPrice={setMoney} error errorMessage="The price is too low" />
        <BCMoney label="Total" unit="Fr." price={money} editable={false} />
      </Sample>
      <Sample title="Search bar: empty, with a clear control and a shadow">
        <BCSearchBar placeholder="Search here" value={search} onChangeText={setSearch} searchIcon={<Icon name="magnifying-glass" />} />
        <BCSearchBar shadow value={search} onChangeText={setSearch} clearIcon={<Icon name="circle-xmark" />} clearLabel="Clear" />
      </Sample>
      <Sample title="Slider, up to 10 and up to 200">
        <BCSlider value={distance} onValueChange={setDistance} aria-label="Distance" />
        <BCSlider value={distance} onValueChange={setDistance} max={200} trackColor="#2298AC" />
      </Sample>
      <Sample title="Badges: a status, an unknown one, an icon, nothing">
        <BCBadge label="Completed" color="completed" />
        <BCBadge label="Something else" color="unheard of" />
        <BCBadge label="With an icon" icon={<Icon name="star" size={12} />} />
        <BCBadge label="Without a dot" icon={undefined} />
      </Sample>
      <Sample title="Radio buttons: enabled, disabled">
        <BCRadioButtons options={options} itemDirection="column" />
        <BCRadioButtons options={options} disabled />
      </Sample>
    </>
  );
}
