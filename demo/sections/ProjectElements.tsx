/*
 * Puts the elements of the project details screen into cards, grouped by situation: a running job,
 * an offer, an inspection, a finished job and various gaps in the data. Constants at the top
 * describe one ordinary case, and the samples spread them and then override single props. The
 * store and the navigation container wrap the whole, giving the elements the context they may ask
 * for. One step happens on import, before anything renders: an entry is written to storage that
 * keeps a prompt from opening over the samples.
 */
import { BCButton, BCCard } from '@brcv/brindlecove-shared-react';
import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { storage } from '../../src/platform/storage';
import { setImages } from '../../src/reducers/cleaningImages';
import { createStore } from '../../src/reducers/store';
import {
  BottomModalWifi,
  ElementAddress,
  ElementAssociatedCleaning,
  ElementBedrooms,
  ElementBookings,
  ElementChecklist,
  ElementCleanerDescription,
  ElementCleaningImages,
  ElementInventory,
  ElementNotesFromCustomer,
  ElementNotesToCustomer,
  ElementPaymentRequest,
  ElementPrice,
  ElementProblemDescription,
  ElementProjectDetailScreen,
  ElementProjectNotes,
  ElementReportAProblem,
  ElementTotalEarned,
  ElementTotalTimeSpent,
  ElementWifi,
  TotalEarnedModal,
} from '../../src/screens/projects/ProjectDetailsScreen/elements';
import type { InventoryItem } from '../../src/services/job';
import type { Booking, CalendarEvent, PaymentRequest } from '../../src/services/projects';
import { themeColors } from '../../src/utils/themeColors';
import { plainPicture } from '../plainPicture';
import { Sample } from '../Sample';

const nothing = () => {};
/**
 * The element expects a function that answers whether to show the row, not a plain boolean. This
 * one says no; the sample about ways in passes one that says yes.
 */
const isNot = () => false;

const cleaning = { id: 1, key: 'cleaning', translated_key: 'Cleaning' };
/**
 * Used beside the cleaning type to show elements whose content depends on the kind of project,
 * such as the price and the bookings.
 */
const welcoming = { id: 7, key: 'welcoming', translated_key: 'Check-in / Welcoming' };

/**
 * Coordinates that go with the address. The offer sample passes 0 and 0 instead, to show an
 * address that has no place on the map.
 */
const home = {
  propertyAddress: '1500 Ocean Drive, Apartment 1204, Miami Beach, FL 33139, United States',
  latitude: 25.79,
  longitude: -80.13,
};
/**
 * Seven of twelve items are done and nothing is mandatory. In JSX the later prop wins, so
 * completedChecklistRequired or completed must stand after the spread to take effect. The
 * completed sample changes only that flag and leaves the counts at 7 and 12.
 */
const checklist = {
  checklistTitle: 'Ocean View checklist',
  checklistItemsChecked: 7,
  checklistItemsTotal: 12,
  completed: false,
  completedChecklistRequired: false,
  navigateToChecklistAndInventoryScreen: nothing,
};
/**
 * The place in the list becomes the id, so the towels get 0, the capsules 1 and the soap 2. The
 * type annotation keeps 'precise' checked against the values that an inventory item allows.
 */
const inventoryItems: InventoryItem[] = ['Bath towels', 'Coffee capsules', 'Dish soap'].map((name, id) => ({
  id,
  name,
  tracking_type: 'precise',
  quantity: 2,
}));
const inventory = {
  inventoryItems,
  loadingInventory: false,
  completedInventoryRequired: false,
  projectType: cleaning,
  navigateToChecklistAndInventoryScreen: nothing,
};
/**
 * The count is a prop of its own beside the list. The first sample raises totalProblemsCount to 2
 * while the list stays empty, and the offer sample sets only the loading flag.
 */
const problems = {
  problems: [],
  totalProblemsCount: 0,
  loadingProblems: false,
  isAssignment: true,
  propertyId: 601,
  projectId: 5,
  isCleanerEnabledOnProperty: true,
};
/**
 * Varies only the status. The id is fixed at 1, so two requests from here in the same list would
 * share an id.
 */
const requestOf = (status: PaymentRequest['status']): PaymentRequest => ({ id: 1, status });
/**
 * One picture for each of three theme colours, with the same address for the small and the full
 * size, so no photo has to be loaded from a server.
 */
const photos = [themeColors.main, themeColors.orange, themeColors.green].map((color) => {
  const url = plainPicture(color);
  return { small: url, full: url };
});
/**
 * The counter is larger than the number of previews on purpose: with 24 photos and 3 previews, 21
 * are known only by number.
 */
const images = { projectType: cleaning, isAssignment: true, startedAt: '2024-05-03T10:00:00Z', previewImages: photos, imageCounter: 24 };

/** Returns a store with the photos of another project, so that the samples show those from their props. */
function createStoreWithPhotos() {
  const store = createStore();
  // Dispatched before the store is handed out, so the first render already finds this state.
  store.dispatch(setImages([], 1));
  return store;
}

/**
 * The full case: contact details, a mixed party of guests and a pet. It is used both as a next
 * booking and as the base of the sparse one below.
 */
const booking: Booking = {
  customer_name: 'E. Johnson',
  extra_fields: {
    customer_information: { firstName: 'Emma', lastName: 'Johnson', emails: ['emma.johnson@example.com'], phones: ['13055550177'] },
  },
  guests_adults: 2,
  guests_children: 1,
  guests_infants: 0,
  qtyNights: 3,
  begin_ymd: '2024-05-03',
  pets: 1,
};
/**
 * Copies the booking above and then overrides it, so the order matters. With extra_fields set to
 * null only customer_name is left to name the guest, and the two adults are carried over while the
 * children drop to 0 and the nights to 1.
 */
const lastBooking: Booking = { ...booking, extra_fields: null, customer_name: 'Liam Walker', guests_children: 0, qtyNights: 1, pets: null };

/**
 * The project id is also part of the storage key below: 5 gives MODAL_WIFI_PROJECT_15. Since the
 * key is built from this object, a changed id is followed there, but an element shown with another
 * id would not be covered by that entry.
 */
const wifi = { projectId: 5, propertyAlias: 'Ocean View Loft', wifiName: 'OceanView-Guest', wifiPassword: 'sunrise-2023' };
const wifiElement = { ...wifi, isAssignment: true, projectCompleted: false };
// Prevents the Wi-Fi prompt, which would cover the samples.
storage.setItem(`MODAL_WIFI_PROJECT_1${wifi.projectId}`, 'true');

/**
 * Shared by the element and its dialog so that both show the same sum. These are plain texts that
 * nothing adds up here: 1,200.00 plus the bonus of 36.00 and the tip of 12.50 makes 1,248.50, so a
 * change to one amount needs a change to the total.
 */
const earned = { totalAmountEarning: 'US$ 1,248.50', priceLocalized: 'US$ 1,200.00' };

/**
 * Makes the cleaning that belongs to an inspection. Null as assignmentId stands for a cleaning
 * nobody has taken on; the samples pair it with 'requested' and leave out the contractor, and pair
 * 4 with 'in_progress' and a name.
 */
const eventOf = (status: CalendarEvent['status'], assignmentId: number | null): CalendarEvent => ({
  id: 9,
  projectId: 9,
  assignmentId,
  status,
  projectStart: '2024-05-03T10:00:00Z',
  projectEnd: '2024-05-03T14:00:00Z',
  project_type: cleaning,
  propertyAlias: 'Ocean View Loft',
});

const notes =
  'Please take the towels out of the dryer first, the next guests have asked for four sets. The balcony door sticks: pull it up, then out. If the neighbour asks, the car in space 14 is ours.';
const description = 'Top floor, lift on the left. Shoes off in the bedrooms, please.';

/**
 * Uses Card and styles, which are constants defined further down. That works because they are read
 * only when the component renders, after the module has been evaluated in full; using them at the
 * top level up here would throw.
 */
export const ProjectElements = () => {
  // React calls the function once for the first render, so the prepared store survives later
  // renders.
  const [store] = useState(createStoreWithPhotos);
  return (
    <StoreProvider store={store}>
      <NavigationContainer>
        <Sample title="A job that has begun">
          <Card>
            <View style={styles.begun}>
              <ElementAddress {...home} isFirstElement />
              <ElementBookings isAssignment nextBooking={booking} previousBooking={lastBooking} projectType={cleaning} />
              <ElementChecklist {...checklist} completedChecklistRequired />
              <ElementInventory {...inventory} completedInventoryRequired />
              <ElementReportAProblem {...problems} totalProblemsCount={2} />
              <ElementPaymentRequest paymentRequests={[]} />
              <ElementNotesToCustomer notes="One glass was <b>broken</b>, I have put the pieces into the bin outside." />
              <ElementCleaningImages {...images} />
              <ElementTotalTimeSpent timeSpent="2h 45m" />
              <Earnings />
            </View>
            <ElementPrice projectType={cleaning} priceLocalized="US$ 1,200.00" />
            <ElementBedrooms bedrooms={2} beds={3} bathrooms={2} />
            <ElementProjectDetailScreen showCode accessCode="4711#" shouldShowKeyNestIntegrationRow={isNot} />
            <ElementWifi {...wifiElement} />
            <ElementProjectNotes projectId={5} projectNotes={notes} propertyDescription={description} />
            <ElementCleanerDescription cleanerDescription="I come by bike: the heavy machines stay at your place." />
          </Card>
        </Sample>
        <Sample title="An offer: no place on the map, one bedroom, other money">
          <Card>
            <ElementAddress propertyAddress="Rua do Sol 9, Lisboa" latitude={0} longitude={0} isFirstElement />
            <ElementChecklist {...checklist} checklistTitle="A checklist whose title the customer has written out at full length" />
            <ElementReportAProblem {...problems} loadingProblems />
            <ElementPrice projectType={welcoming} priceLocalized="R$ 1.250,00" />
            <ElementBedrooms bedrooms={1} beds={0} bathrooms={1} />
            <ElementProjectNotes projectId={6} projectNotes={null} propertyDescription={description} />
          </Card>
        </Sample>
        <Sample title="An inspection, and one that nobody is assigned to">
          <Card>
            <ElementAssociatedCleaning contractorName="Maria Santos" contractorUserId={7} cleaningProject={eventOf('in_progress', 4)} />
            <ElementAddress {...home} />
          </Card>
          <Card>
            <ElementAssociatedCleaning cleaningProject={eventOf('requested', null)} />
            <ElementAddress {...home} />
          </Card>
        </Sample>
        <Sample title="Made from a problem; completed; a request that has been answered; inventory loading">
          <Card>
            <ElementProblemDescription problem={{ id: 3, title: 'The shower drips' }} />
            <ElementAddress {...home} isFirstElement />
            <ElementChecklist {...checklist} completed />
            <ElementInventory {...inventory} loadingInventory />
            <ElementPaymentRequest paymentRequests={[requestOf({ label: 'pending', token: 'Waiting for your customer' })]} />
          </Card>
        </Sample>
        <Sample title="Bookings: a guest to welcome; only the last one; only a name">
          <Card>
            <ElementBookings isAssignment nextBooking={booking} previousBooking={null} projectType={welcoming} />
            <ElementBookings isAssignment nextBooking={null} previousBooking={lastBooking} projectType={cleaning} />
            <ElementBookings
              isAssignment
              nextBooking={{ customer_name: 'Ana', qtyNights: 0, begin_ymd: '' }}
              previousBooking={null}
              projectType={cleaning}
            />
          </Card>
        </Sample>
        <Sample title="Ways in: a key in a store; Wi-Fi without a password, and with one that wasn't given; none at all shows nothing">
          <Card>
            <ElementProjectDetailScreen showCode accessCode="4711#" shouldShowKeyNestIntegrationRow={() => true} />
            <ElementWifi {...wifiElement} wifiPassword={null} />
            <ElementWifi {...wifiElement} wifiName="A network with quite a long name for its second floor" wifiPassword="" />
            <ElementWifi {...wifiElement} wifiName={null} />
          </Card>
        </Sample>
        <Sample title="Notes that only the home has">
          <Card>
            <ElementNotesFromCustomer propertyDescription={description} />
          </Card>
        </Sample>
        <WifiPrompt />
      </NavigationContainer>
    </StoreProvider>
  );
};

/**
 * Gives the groups of elements a common frame and the distance to the next one.
 */
const Card = ({ children }: { children: ReactNode }) => <BCCard mb="3">{children}</BCCard>;

/**
 * Keeps the open state of the dialog in a component of its own, so opening it renders only this
 * part again and not the long list of samples.
 */
function Earnings() {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <ElementTotalEarned {...earned} showAmountRawEarning onOpenModal={() => setIsVisible(true)} />
      <TotalEarnedModal
        {...earned}
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
        projectTypeTranslatedKey="Cleaning"
        projectAmountEarning="US$ 1,200.00"
        projectTimeSpentEarning="2h 45m"
        performanceBonusAmountEarning="US$ 36.00"
        tippingAmountEarning="US$ 12.50"
      />
    </>
  );
}

/** Shows the prompt on every press, like on a phone without Wi-Fi. */
function WifiPrompt() {
  // Stays undefined until the first press, so no prompt is mounted at the start. Each press takes
  // the current time as the id, which has no entry in storage yet. The id is also the React key,
  // so a fresh prompt is mounted instead of the old one being updated. It has to follow the wifi
  // spread in the props, or the 5 from there would win.
  const [projectId, setProjectId] = useState<number>();
  return (
    <Sample title="Offers the Wi-Fi once">
      <BCButton thin onPress={() => setProjectId(Date.now())}>
        Open the project on mobile data
      </BCButton>
      {projectId && <BottomModalWifi key={projectId} {...wifi} projectId={projectId} />}
    </Sample>
  );
}

const styles = StyleSheet.create({
  begun: { borderWidth: 1, borderRadius: 4, borderColor: themeColors.main, backgroundColor: themeColors.lightGreenCard },
});
