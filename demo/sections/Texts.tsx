/*
 * Displays the text styles of the shared theme, then a card with header, a container row, dividers
 * and a screen backdrop. The styles are listed from the theme itself, so they follow its changes,
 * while the other samples are fixed.
 */
import { BCCard, BCContainer, BCDivider, BCScreenContainer, BCText } from '@brcv/brindlecove-shared-react';
import { defaultTheme } from '@brcv/brindlecove-shared-react/theme';
import { View } from 'react-native';
import { Sample } from '../Sample';

/**
 * Computed once, when the module loads. Names that end in -simplified are left out; the others
 * serve as label, React key and textStyle at once.
 */
const names = Object.keys(defaultTheme.textStyles).filter((name) => !name.endsWith('-simplified'));

export function Texts() {
  return (
    <>
      <Sample title="Text styles">
        {names.map((name) => (
          <BCText key={name} textStyle={name}>
            {name}: Clean homes, happy guests
          </BCText>
        ))}
      </Sample>
      <Sample title="Card with header">
        <BCCard>
          <BCCard.Header>
            <BCText textStyle="headline1">Header</BCText>
            <BCText>End</BCText>
          </BCCard.Header>
          <BCCard.Content>
            <BCText>Content</BCText>
          </BCCard.Content>
        </BCCard>
      </Sample>
      <Sample title="Row of a container, dividers">
        <BCContainer row alignCenter bg="lightMain">
          <BCText mr="2">One</BCText>
          <BCText>Two</BCText>
        </BCContainer>
        <BCDivider />
        <BCDivider light />
      </Sample>
      <Sample title="Backdrop of a screen">
        <View style={{ height: 160 }}>
          <BCScreenContainer>
            <BCCard p={2} width="60%">
              <BCText textAlign="center">Content</BCText>
            </BCCard>
          </BCScreenContainer>
        </View>
      </Sample>
    </>
  );
}
