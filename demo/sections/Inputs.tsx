import { BCTextInput } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { Sample } from '../Sample';

export function Inputs() {
  const [name, setName] = useState('Ana');
  const [note, setNote] = useState('The key lies under the blue flower pot.');
  return (
    <>
      <Sample title="Text input: required, error while empty, not editable">
        <BCTextInput
          label="First Name"
          required
          placeholder="Your first name"
          value={name}
          onChangeText={setName}
          error={!name}
          errorMessage="The field above is required"
        />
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
    </>
  );
}
