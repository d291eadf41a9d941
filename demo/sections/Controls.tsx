import { BCCheckbox, BCMoney, BCSwitch, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { Sample } from '../Sample';

export function Controls() {
  const [isOn, setIsOn] = useState(true);
  const [isTicked, setIsTicked] = useState(false);
  const [money, setMoney] = useState('0.00');
  const toggle = () => setIsTicked((ticked) => !ticked);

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
    </>
  );
}
