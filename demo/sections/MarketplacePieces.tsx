/*
 * Shows what cleaners see before they can bid, with a separate store for each state to be
 * compared. `MarketplacePieces` supplies the navigator, which renders `Pieces`, and `Pieces` wraps
 * its store-dependent samples in `Cleaner`. `Cleaner` fills a new store with a profile, and on
 * request a suspension, before its children first render. Without these separate stores, samples
 * such as the three suspension banners would all read the same state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { Badges } from '../../src/components/Badges';
import { BannerAccountSuspension } from '../../src/components/BannerAccountSuspension';
import { BoxInfo } from '../../src/components/BoxInfo';
import { MarketplaceRequirements } from '../../src/components/MarketplaceRequirements';
import { AddressAutocompleteModal } from '../../src/components/modals/AddressAutocompleteModal';
import { CantBidModal } from '../../src/components/modals/CantBidModal';
import { InvitingModal } from '../../src/components/modals/InvitingModal';
import { AsyncStorageContext } from '../../src/hooks/useInformationPrompts';
import {
  setProfile,
  updateCallInfoMarketplaceSuspension,
  updateHideCongratulationsBannerMarketplaceSuspension,
  updateStatusMarketplaceSuspension,
} from '../../src/reducers/contractor';
import { createStore } from '../../src/reducers/store';
import type { MissingRequirement } from '../../src/services/contractor';
import { themeColors } from '../../src/utils/themeColors';
import { Sample } from '../Sample';
import { Toggled } from './Dialogs';

/**
 * Fills in the fields that the samples don't vary, so that each requirement has the full shape.
 * Without a third argument the name is an empty text, as for the background check.
 */
const missing = (requirement: string, status: string, name = ''): MissingRequirement => ({
  requirement,
  status,
  name,
  allow_to_bid: false,
  expiration_date: 'Jan 14, 2027',
  time: '9:30 AM',
});

const photoId = missing('photo_id', 'initial_state', 'Photo ID');
/**
 * Each list becomes one sample, keyed by its length and first status: '2initial_state',
 * '1initial_state', '1pending' and '0'. A list that repeats such a pair would produce a duplicate
 * key. The first list also feeds the modal about bidding, so changing the order here changes that
 * modal too.
 */
const lists = [[photoId, missing('welcome_call', 'missed', 'Welcome Call')], [photoId], [missing('background_check', 'pending')], []];
const badges = { badges: ['LICENSE'], isMarketplaceCleaner: true };

/** Components that cleaners see before they can use the marketplace. */
export const MarketplacePieces = () => (
  <View style={{ height: 700 }}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { backgroundColor: 'white' } }}>
        <Stack.Screen name="HomeScreen" component={Pieces} />
      </Stack.Navigator>
    </NavigationContainer>
  </View>
);

/**
 * Declared below the component that uses it, which works because the component reads it only when
 * it renders, after the module has loaded.
 */
const Stack = createStackNavigator();

const Pieces = () => (
  <ScrollView>
    <Sample title="Missing requirements: several, one, one that waits, none">
      <AsyncStorageContext.Provider value={prompts}>
        {lists.map((missingRequirements) => (
          <Cleaner key={missingRequirements.length + (missingRequirements[0]?.status ?? '')} profile={{ missingRequirements }}>
            <MarketplaceRequirements showCongratsWhenDone />
          </Cleaner>
        ))}
      </AsyncStorageContext.Provider>
    </Sample>
    <Sample title="A suspension's call: to book, booked, held">
      {['INITIAL_STATE', 'SCHEDULED', 'UNSUSPENDED'].map((status) => (
        <Cleaner key={status} profile={{}} status={status}>
          <BannerAccountSuspension />
        </Cleaner>
      ))}
    </Sample>
    <Sample title="Badges">
      <Badges contractor={badges} />
      <Badges contractor={badges} renderAll displayOnly medium />
    </Sample>
    <Sample title="Hint">
      <BoxInfo bgColor={themeColors.blueInfo} text="Use a photo in which customers recognise you." />
    </Sample>
    <Cleaner profile={{}}>
      <Toggled name="Can't bid">
        {(show, close) => <CantBidModal show={show} close={close} modalType="missingRequirements" requirements={lists[0]} />}
      </Toggled>
      <Toggled name="Payments disabled">{(show, close) => <CantBidModal show={show} close={close} modalType="disabledPayments" />}</Toggled>
      <Toggled name="Why to invite">{(show, close) => <InvitingModal isModalVisible={show} closeModal={close} />}</Toggled>
      <Toggled name="Address">{(show, close) => <AddressAutocompleteModal show={show} close={close} setDetails={() => {}} />}</Toggled>
    </Cleaner>
  </ScrollView>
);

const prompts = {
  visiblePrompts: { finishedMarketplaceRequirements: true },
  setVisiblePrompts: () => {},
  hidePrompt: () => {},
  getPromptVisibility: () => true,
};

/**
 * Gives its children a store of their own. The profile and status are read just once, on mounting;
 * a later change of these props has no effect unless the key changes too, which is why the mapped
 * samples carry the status in their keys.
 */
function Cleaner({ profile, status, children }: { profile: object; status?: string; children: ReactNode }) {
  const [store] = useState(() => {
    const created = createStore();
    // The profile is spread last, so a sample can replace these defaults. A passed
    // `suspensionInfo` would replace the whole object, not merge with it.
    const known = { is_marketplace_cleaner: true, suspensionInfo: { is_suspended: true, suspensionId: 1 }, ...profile };
    created.dispatch({ type: setProfile.type, payload: { profileInfo: known } });
    // Without a status these three updates are skipped, though the profile above still says that
    // the cleaner is suspended.
    if (status) {
      const call = { scheduled_date: 'Jan 14, 2027', scheduled_time: '9:30 AM', phone_number: '+13055550142' };
      created.dispatch(updateStatusMarketplaceSuspension(status));
      created.dispatch(updateCallInfoMarketplaceSuspension({ call_info: call }));
      created.dispatch(updateHideCongratulationsBannerMarketplaceSuspension('initial'));
    }
    // Returned only after all dispatches, so the children never render with the unfilled store.
    return created;
  });
  return <StoreProvider store={store}>{children}</StoreProvider>;
}
