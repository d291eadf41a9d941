/*
 * Demonstrates the app's dialogs and sheets, each opened by a button. Generic dialogs go through
 * `openModal` from a hook, so they must be rendered beneath `GenericModalProvider`. The sheets and
 * offer modals are wrapped in `Toggled` instead, which keeps the visibility in local state and
 * hands it to a child function together with a function that closes. `Toggled` is also used by
 * other sections, so a change to its signature reaches them too.
 */
import { BCButton, BCText, BCTextInput } from '@brcv/brindlecove-shared-react';
import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loader } from '../../src/components/Loader';
import { BottomHalfModal } from '../../src/components/modals/BottomHalfModal';
import { BottomOptionsModal } from '../../src/components/modals/BottomOptionsModal';
import { ConfirmAcceptModal, ConfirmRejectModal } from '../../src/components/modals/ConfirmOfferModals';
import { GenericBottomHalfModal } from '../../src/components/modals/GenericBottomHalfModal';
import { SingleChoiceModal } from '../../src/components/modals/SingleChoiceModal';
import { UIWrapper } from '../../src/components/UIWrapper';
import { type GenericModalProps, useGenericModal } from '../../src/hooks/useGenericModal';
import { useSnackbarContext } from '../../src/hooks/useSnackbarContext';
import { GenericModalProvider } from '../../src/providers/GenericModalProvider';
import { Sample } from '../Sample';

/**
 * Ends with a space so that the sentences stay apart when `repeat(8)` joins the copies.
 */
const longText =
  'The customer has changed the access code of this property. Read it again <b>before you leave</b>, and write to the customer if the door does not open. ';

/**
 * Each key serves as the label of an opening button and as its React key. The buttons carry no
 * action here, because the closing function comes from a hook, which can't be called at module
 * level; `GenericDialogs` adds it.
 */
const dialogs: Record<string, GenericModalProps> = {
  'Default button': { description: 'Only a text.' },
  'Icon, title, two buttons': {
    icon: 'warning',
    title: 'Delete this photo?',
    description: 'It <b>cannot</b> be restored.',
    buttons: [{ label: 'Cancel' }, { label: 'Delete', textProps: { color: 'error' } }],
  },
  'Title alone, vertical': {
    title: 'Choose how to go on',
    vertical: true,
    buttons: [{ label: 'Start the project' }, { label: 'Later', textProps: { color: 'gray' } }],
  },
  'Long text, long labels': {
    icon: 'success',
    title: 'A title that needs more than one line on a small phone',
    description: longText.repeat(8),
    buttons: [{ label: 'Contact Customer Support' }, { label: 'Go back to the project' }],
  },
  Loading: { loading: true },
};

/**
 * The provider encloses all samples because `GenericDialogs` and `Sheet` call `useGenericModal`
 * while they render. The offer modals get empty actions, so confirming one changes no data from
 * here.
 */
export const Dialogs = () => (
  <GenericModalProvider>
    <UIWrapper>
      <Sample title="Generic modal">
        <GenericDialogs />
      </Sample>
      <Sample title="Sheet, with a dialog and a snackbar over it">
        <Sheet />
      </Sample>
      <Sample title="Sheets of choices">
        <Sheets />
      </Sample>
      <Sample title="Before an offer is answered">
        <Toggled name="Accept">
          {(show, close) => <ConfirmAcceptModal show={show} close={close} projectOfferId={7} confirmAction={() => {}} />}
        </Toggled>
        <Toggled name="Reject">{(show, close) => <ConfirmRejectModal show={show} close={close} confirmAction={async () => {}} />}</Toggled>
      </Sample>
      <Sample title="Loader">
        <Loader fullScreen={false} />
      </Sample>
    </UIWrapper>
  </GenericModalProvider>
);

function GenericDialogs() {
  const { openModal, closeModal } = useGenericModal();
  // Copies each entry on opening, so the table stays unchanged, and gives each button `closeModal`
  // as its action. An entry without buttons, such as 'Default button', passes undefined for them
  // thanks to the optional chaining, where a plain `map` call would throw.
  return Object.entries(dialogs).map(([name, dialog]) => (
    <Opener
      key={name}
      name={name}
      open={() => openModal({ ...dialog, buttons: dialog.buttons?.map((button) => ({ ...button, action: closeModal })) })}
    />
  ));
}

/**
 * Both hooks run outside the sheet, and their calls don't touch the flag in `Toggled`. The sheet
 * therefore keeps `isVisible` true while a dialog or snackbar is opened from it.
 */
function Sheet() {
  const { openModal } = useGenericModal();
  const { openSnackbar } = useSnackbarContext();
  return (
    <Toggled name="Bottom sheet">
      {(isVisible, close) => (
        <BottomHalfModal isVisible={isVisible} onBackdropPress={close} backdropTransitionOutTiming={0}>
          <View style={styles.sheet}>
            <BCText>A sheet at the bottom edge.</BCText>
            <Opener name="Dialog over it" open={() => openModal({ title: 'Over the sheet' })} />
            <Opener name="Snackbar over it" open={() => openSnackbar({ message: 'Not saved. Try again' })} />
          </View>
        </BottomHalfModal>
      )}
    </Toggled>
  );
}

/**
 * The index starts at 0, so the names run from 'Town number 1' to 'Town number 30'.
 */
const manyTowns = Array.from({ length: 30 }, (_, index) => `Town number ${index + 1}`);

function Sheets() {
  // Kept above the `Toggled` of the towns because that button's label shows the choice. Setting it
  // doesn't hide the sheet; that goes through `closeModal`.
  const [town, setTown] = useState('nothing yet');
  return (
    <>
      <Toggled name="Options">
        {(isVisible, close) => (
          <BottomOptionsModal
            isVisible={isVisible}
            onClose={close}
            options={[
              { title: 'Download as CSV', onPress: close },
              { title: 'Open the dashboard', onPress: close, isLoading: true },
              { title: 'Delete', onPress: close, textColor: 'error' },
            ]}
          />
        )}
      </Toggled>
      <Toggled name={`One of many: ${town}`}>
        {(isVisible, close) => (
          <SingleChoiceModal
            isVisible={isVisible}
            closeModal={close}
            listTitle="Where do you work?"
            listOfChoices={manyTowns}
            setSelectedElement={setTown}
          />
        )}
      </Toggled>
      <Toggled name="Any content, with a field">
        {(isVisible, close) => (
          <GenericBottomHalfModal isVisible={isVisible} close={close}>
            <BCText textStyle="title3">Your note</BCText>
            <BCTextInput placeholder="Stays above the keyboard" />
            <BCButton onPress={close}>Save</BCButton>
          </GenericBottomHalfModal>
        )}
      </Toggled>
    </>
  );
}

/**
 * The children are a function, not elements, so that each caller can map the flag and the closing
 * function to the prop names of its modal, such as `show` or `isVisible`.
 */
type ToggledProps = { name: string; children: (isVisible: boolean, close: () => void) => ReactNode };

/** Button that shows its children, e.g. a modal. */
export function Toggled({ name, children }: ToggledProps) {
  // The child function runs on every render, also while this is false, so a modal stays mounted
  // and sees the change from true to false. The state sits outside the keyed fragment: when the
  // name changes, as it does with the chosen town, React remounts the button and the modal but
  // keeps this flag.
  const [isVisible, setIsVisible] = useState(false);
  return (
    <Fragment key={name}>
      <Opener name={name} open={() => setIsVisible(true)} />
      {children(isVisible, () => setIsVisible(false))}
    </Fragment>
  );
}

export const Opener = ({ name, open }: { name: string; open: () => void }) => (
  <BCButton thin outlined my={1} onPress={open}>
    {name}
  </BCButton>
);

const styles = StyleSheet.create({ sheet: { gap: 8, padding: 16, paddingBottom: 31, backgroundColor: 'white' } });
