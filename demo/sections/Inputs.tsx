/*
 * Shows the shared library's text fields and pressable rows in their different states. Three
 * fields are controlled by state in `Inputs`, and two of these also derive their error from the
 * current text, so the message comes and goes while one types. The other fields are left
 * uncontrolled or get a fixed text, which is enough to show a style. The rows all share one empty
 * handler, so pressing them has no effect outside the row.
 */
import {
  BCActionInput,
  BCContainer,
  BCErrorMessage,
  BCIconWrapper,
  BCSimpleInput,
  BCText,
  BCTextInput,
} from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const nothing = () => {};
/**
 * `map` calls `plainPicture` with the index and the array as well as the colour, so a second
 * parameter added to that function would receive 0, 1 and 2 here. The pictures are made once, when
 * the module loads.
 */
const pictures = ['orange', 'teal', 'plum'].map(plainPicture);

export function Inputs() {
  // An empty text counts as the error, by way of `!name`. The field therefore starts valid with
  // 'Ana' and turns invalid once it is cleared.
  const [name, setName] = useState('Ana');
  const [password, setPassword] = useState('');
  // The error starts above 40 characters while the field accepts 60, so a note of 41 to 60 can
  // still be typed and is marked. This text has 39 characters: one more is still accepted without
  // an error, a second one brings the message.
  const [note, setNote] = useState('The key lies under the blue flower pot.');
  return (
    <>
      <Sample title="Text input: required, error while empty, password, not editable">
        <BCTextInput
          label="First Name"
          required
          placeholder="Your first name"
          value={name}
          onChangeText={setName}
          error={!name}
          errorMessage="The field above is required"
        />
        <BCTextInput label="Password" placeholder="Your password" secureTextEntry value={password} onChangeText={setPassword} />
        <BCTextInput label="Price" forceErrorStyle error keyboardType="decimal-pad" placeholder="0.00" />
        <BCTextInput label="Email" value="ana@example.com" editable={false} />
      </Sample>
      <Sample title="Several lines with a counter, without a label">
        <BCTextInput
          doNotRenderLabel
          multiline
          height={95}
          maxLength={60}
          showCounter
          value={note}
          onChangeText={setNote}
          error={note.length > 40}
          errorMessage="Keep it short, so that the customer reads it to the end"
        />
      </Sample>
      <Sample title="Error message, box around an icon">
        <BCErrorMessage show message="The field above is required" />
        <BCIconWrapper icon={<Icon name="circle-info" />} />
      </Sample>
      <Sample title="Simple input: for a dark ground, in the main colour, with an error, not editable">
        <BCContainer bg="main">
          <BCSimpleInput label="Name" defaultValue="Ana" />
        </BCContainer>
        <BCSimpleInput dark={false} label="Name" required error errorMessage="The field above is required" />
        <BCSimpleInput dark={false} label="Name" defaultValue="Ana" editable={false} />
      </Sample>
      <Sample title="Action input: with icon, texts, pictures, badge, error">
        <View style={styles.rows}>
          <BCActionInput py="10px" text="How payments work" startIcon={<Icon name="circle-info" />} onPress={nothing} />
          <BCActionInput py="10px" text="Photos" thumbnails={pictures} endText="3 photos" onPress={nothing} />
          <BCActionInput
            py="10px"
            text="Team"
            middleText="Ana and Luis"
            endBadgeText="New"
            endBadgeStyle={styles.badge}
            onPress={nothing}
          />
          <BCActionInput
            py="10px"
            text="A question so long that it doesn't fit into one line of the row"
            endText="Not answered"
            onPress={nothing}
          />
          <BCActionInput py="10px" text="Date" error errorMessage="Choose a date" onPress={nothing} />
          <BCActionInput py="10px" icon={false} onPress={nothing}>
            <BCText textStyle="headline1">Content of its own, no arrow</BCText>
          </BCActionInput>
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 8 }, badge: { backgroundColor: '#F26E44' } });
