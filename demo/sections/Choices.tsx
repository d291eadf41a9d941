import { BCContainer, BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { BCPicker } from '../../src/components/BCPicker';
import { NumericStepper } from '../../src/components/NumericStepper';
import { PulsatingIcon } from '../../src/components/PulsatingIcon';
import { PulsatingItem } from '../../src/components/PulsatingItem';
import { QuestionCircle } from '../../src/components/QuestionCircle';
import { RadioButton } from '../../src/components/RadioButton';
import { SearchBar } from '../../src/components/SearchBar';
import { SelectionPicker } from '../../src/components/SelectionPicker';
import { Selector } from '../../src/components/Selector';
import { SimplePickChoose } from '../../src/components/SimplePickChoose';
import { SocialInput } from '../../src/components/SocialInput';
import { SquareCountButton } from '../../src/components/SquareCountButton';
import { StaticMapImage } from '../../src/components/StaticMapImage';
import type { Option } from '../../src/utils/option';
import { Sample } from '../Sample';

const names = ['Anna Smith', 'Bert Jones', 'Carla Miller', 'A customer whose name is so long that it needs a second line', ''];
const customers = names.map((label, value) => ({ label, value }));
const units = [
  { label: 'Miles', value: 'mi' },
  { label: 'Kilometres', value: 'km' },
];
const miami = { latitude: 25.7617, longitude: -80.1918 };

export const Choices = () => (
  <>
    <Sample title="Selection picker: several, one, loading">
      <SelectionPickers />
    </Sample>
    <Sample title="Selector: one, several, disabled, error">
      <Selector title="Hour" text="10:00 AM" />
      <Selector multiple title="Hours" text="10:00 AM" totalAmount={3} />
      <Selector multiple text="A long text that leaves room for the others all the same" totalAmount={3} />
      <Selector multiple />
      <Selector disabled hideArrow text="Disabled, without an arrow" />
      <Selector error errorMessage="Choose an hour" text="A long text that is cut before it reaches the arrow" />
    </Sample>
    <Sample title="Simple choice and the platform's dropdown">
      <Units />
    </Sample>
    <Sample title="Radio buttons: normal, disabled, right, wrong">
      <Radios />
    </Sample>
    <Sample title="Search field, account name, counts">
      <Fields />
    </Sample>
    <Sample title="Attention: pulses, a question, one without an answer">
      <BCContainer row alignCenter>
        <PulsatingIcon icon="clock" color="#FF3B30" />
        <PulsatingItem min={5} max={10} />
        <BCText ml={2}>Service fee</BCText>
        <QuestionCircle modalTitle="Service fee" modalText="What the platform <b>keeps</b> of your price." />
        <QuestionCircle />
      </BCContainer>
    </Sample>
    <Sample title="Map: marker, circle, no place">
      <StaticMapImage coordinates={miami} withMarker />
      <StaticMapImage coordinates={miami} withCircle radius={5} pressDisabled />
      <StaticMapImage coordinates={{ latitude: 0, longitude: 0 }} />
    </Sample>
  </>
);

function SelectionPickers() {
  const [several, setSeveral] = useState<Option<number>[]>([]);
  const [one, setOne] = useState<Option<number>>();
  const [search, setSearch] = useState('');
  const found = customers.filter(({ label }) => label.toLowerCase().includes(search.toLowerCase()));
  return (
    <>
      <SelectionPicker
        multiple
        label="Customers"
        placeholder="All customers"
        options={found}
        selected={several}
        onChange={setSeveral}
        onSearchChange={setSearch}
        searchTextValue={search}
      />
      <SelectionPicker
        label="Customer"
        modalTitle="Choose one"
        placeholder="One customer"
        options={customers}
        selected={one}
        onChange={setOne}
      />
      <SelectionPicker isLoading label="Loading" options={[]} onChange={() => {}} />
    </>
  );
}

function Units() {
  const [unit, setUnit] = useState(units[1]);
  return (
    <>
      <SimplePickChoose
        required
        titleInput="Unit"
        titleModal="Choose a unit"
        options={units}
        value={unit}
        setChosen={setUnit}
        bg="#F5F6FB"
      />
      <BCPicker
        label="Unit"
        items={units}
        value={unit?.value}
        onSelectValue={(value) => setUnit(units.find((one) => one.value === value))}
        bgInput="#F5F6FB"
      />
    </>
  );
}

function Radios() {
  const [isHourly, setIsHourly] = useState(false);
  return (
    <>
      <RadioButton label="Per project" isSelected={!isHourly} onPress={() => setIsHourly(false)} />
      <RadioButton label="Per hour" isSelected={isHourly} onPress={() => setIsHourly(true)} addBottomPadding={8} />
      <RadioButton disabled label="Disabled" value={1} />
      <RadioButton highlight isCorrect isSelected label="Right" />
      <RadioButton highlight label="Wrong, and with so many words that they need a second line on a phone" />
    </>
  );
}

function Fields() {
  const [text, setText] = useState('');
  const [account, setAccount] = useState('sunny.homes');
  const [count, setCount] = useState(2);
  const [years, setYears] = useState<number | string>(1);
  return (
    <>
      <SearchBar p={0} placeholder="Search" value={text} onChangeText={setText} />
      <SocialInput socialNetwork="INSTAGRAM" value={account} onChangeText={setAccount} />
      <SocialInput socialNetwork="TIKTOK" value="" onChangeText={setAccount} error errorMessage="This account does not exist" />
      <BCContainer row alignCenter>
        <SquareCountButton mode="minus" disabled={count === 0} onPress={() => setCount(count - 1)} />
        <BCText mx={3}>{count}</BCText>
        <SquareCountButton onPress={() => setCount(count + 1)} />
      </BCContainer>
      <NumericStepper numbersOnly value={years} onValueChange={setYears} hasMinMaxValue={{ min: 1, max: 9999 }} />
      <NumericStepper highlightError value={null} onValueChange={setYears} />
    </>
  );
}
