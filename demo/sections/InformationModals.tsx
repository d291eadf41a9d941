/*
 * Lists the app's explanatory modals, each behind a button. Every modal is wrapped in `Toggled`,
 * which owns its visibility, so each opens and closes independently of the rest. The child
 * functions translate the same two values into whatever names a modal uses, for example `show` and
 * `close` or `isModalVisible` and `closeModal`. The provider supplies the store that the app's
 * module exports, not a fresh one, so state changed through it outlasts this section.
 */
import { Provider } from 'react-redux';
import { CheckMark } from '../../src/components/CheckMark';
import { LocationExplainModal } from '../../src/components/LocationExplainModal';
import { MarkedText } from '../../src/components/MarkedText';
import { ModalWithImage } from '../../src/components/ModalWithImage';
import { AskForReferencesModal } from '../../src/components/modals/AskForReferencesModal';
import { BackgroundCheckModal } from '../../src/components/modals/BackgroundCheckModal';
import { HowPaymentsWorkModal } from '../../src/components/modals/HowPaymentsWorkModal';
import { InviteClientsModal } from '../../src/components/modals/InviteClientsModal';
import { PhotosOfMyWorkGuidelinesModal } from '../../src/components/modals/PhotosOfMyWorkGuidelinesModal';
import { PropertyInspectorModal } from '../../src/components/modals/PropertyInspectorModal';
import { RulesToCreateGreatBioModal } from '../../src/components/modals/RulesToCreateGreatBioModal';
import { RulesToGetPhotoApprovedModal, VARIANTS } from '../../src/components/modals/RulesToGetPhotoApprovedModal';
import { WhyWeNeedYourIDModal } from '../../src/components/modals/WhyWeNeedYourIDModal';
import { references } from '../../src/images/references';
import { store } from '../../src/reducers/store';
import { Toggled } from './Dialogs';

/**
 * Five names go to the inspector modal together with a count of 8, so the sample covers the case
 * in which more properties are inspected than are named.
 */
const aliases = ['Sea View', 'Old Mill', 'Loft 12', 'Garden House', 'Harbour Flat'];

/**
 * A constant element, created once and reused each time the picture modal renders. That works
 * because it depends on no state or props. The first text is long enough to wrap beside its mark,
 * while the second stays short.
 */
const reasons = (
  <>
    <MarkedText textStyle="body1" mark={<CheckMark />}>
      More projects help build your reputation as a cleaner, and a long reason wraps beside its mark.
    </MarkedText>
    <MarkedText textStyle="body1" mark={<CheckMark />}>
      Centralize scheduling.
    </MarkedText>
  </>
);

/**
 * The modals are rendered from the start with a false flag, not just after a press, so each must
 * cope with being mounted while hidden. In the location sample both callbacks are the closing
 * function, so either answer just hides the modal and this code asks for no permission. The
 * profile photo modal appears twice, first with its default variant and then with the
 * informational one.
 */
export const InformationModals = () => (
  <Provider store={store}>
    <Toggled name="References">{(show, close) => <AskForReferencesModal show={show} close={close} />}</Toggled>
    <Toggled name="Bio">{(show, close) => <RulesToCreateGreatBioModal show={show} close={close} />}</Toggled>
    <Toggled name="Photo ID">{(show, close) => <WhyWeNeedYourIDModal show={show} close={close} />}</Toggled>
    <Toggled name="Background check">{(show, close) => <BackgroundCheckModal isModalVisible={show} closeModal={close} />}</Toggled>
    <Toggled name="Profile photo, to agree">{(show, close) => <RulesToGetPhotoApprovedModal show={show} close={close} />}</Toggled>
    <Toggled name="Profile photo, to read">
      {(show, close) => <RulesToGetPhotoApprovedModal show={show} close={close} variant={VARIANTS.INFORMATIONAL} />}
    </Toggled>
    <Toggled name="Payments">{(show, close) => <HowPaymentsWorkModal isModalVisible={show} closeModal={close} />}</Toggled>
    <Toggled name="Invitation failed">
      {(show, close) => (
        <InviteClientsModal
          show={show}
          close={close}
          showButtonCustomerSupport
          textBody="This customer was <b>invited</b> by you a week ago."
        />
      )}
    </Toggled>
    <Toggled name="Inspector of many properties">
      {(show, close) => (
        <PropertyInspectorModal
          isVisible={show}
          onClose={close}
          propertiesAliases={aliases}
          inspectingPropertiesCount={8}
          inspectingCustomerName="Ana"
        />
      )}
    </Toggled>
    <Toggled name="Work photos">{(show, close) => <PhotosOfMyWorkGuidelinesModal isVisible={show} closeModal={close} />}</Toggled>
    <Toggled name="Picture and any text">
      {(show, close) => (
        <ModalWithImage
          isModalVisible={show}
          onDismiss={close}
          title="Why you should invite your customers"
          image={references}
          body={reasons}
        />
      )}
    </Toggled>
    <Toggled name="Location">
      {(show, close) => <LocationExplainModal visible={show} askForLocation={close} closeAndStart={close} />}
    </Toggled>
  </Provider>
);
