/*
 * Shows pieces of the home screen inside a Redux store and a navigator of their own. `HomePieces`
 * creates the store and sets up both contexts, and the navigator then renders `Home` as its single
 * screen. Buttons in `Home` dispatch actions to that store, and the components beside them are
 * there to show the resulting state. What is dispatched stays in this store for as long as the
 * section is mounted.
 */
import { BCButton } from '@brcv/brindlecove-shared-react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { CleanerProfileCard } from '../../src/components/CleanerProfileCard';
import { ColoredBanner } from '../../src/components/ColoredBanner';
import { EmailAndPhoneConfirmationPrompt } from '../../src/components/EmailAndPhoneConfirmationPrompt';
import { InviteCustomersCard } from '../../src/components/InviteCustomersCard';
import { ModalHeader } from '../../src/components/ModalHeader';
import { NotificationsFooterBadge } from '../../src/components/NotificationsFooterBadge';
import { OfferCardBody } from '../../src/components/OfferCardBody';
import { SubmitButton } from '../../src/components/SubmitButton';
import { setScoreMetrics } from '../../src/reducers/cleanerProfile';
import { setProfile, updateAllNotificationDisabled } from '../../src/reducers/contractor';
import { createStore, useAppDispatch } from '../../src/reducers/store';
import { Sample } from '../Sample';

/**
 * An action put together by hand: it borrows the type of `setProfile` and nests the fields under
 * `profileInfo`. If the reducer's payload changes shape, this object has to follow.
 */
const joined = {
  type: setProfile.type,
  payload: { profileInfo: { is_marketplace_visible: true, finishedAccountSetup: true, emailConfirmed: false, phoneConfirmed: false } },
};

/**
 * Built once when the module loads. `sentAt` is then two hours back (2 * 60 * 60 * 1000 =
 * 7,200,000 ms), and the offer grows older while the demo stays open.
 */
const offer = {
  id: 1,
  address: 'Denver, CO',
  sentAt: new Date(Date.now() - 2 * 60 * 60 * 1000).toISOString(),
  distance: 3.2,
  isDistanceInMiles: true,
  bedrooms: 2,
  beds: 3,
  bathrooms: 1,
  projectsPerMonth: 4,
  sizeFormatted: '900 sq ft',
};

/**
 * Resolves after 2000 ms and never rejects. The returned promise gives the button a pending send
 * to wait for, which leaves time to press it again.
 */
const takeTwoSeconds = () => new Promise((resolve) => setTimeout(resolve, 2000));

/**
 * Created once, outside the components. A stack made during render would bring new component types
 * each time, and React would remount the screens and lose their state.
 */
const Stack = createStackNavigator();

/** Components that need the store and navigation. */
export function HomePieces() {
  // `createStore` is passed, not called, so React runs it on mounting and keeps the result.
  // Calling it here would build another store on every render and drop it.
  const [store] = useState(createStore);
  return (
    <StoreProvider store={store}>
      <View style={{ height: 500 }}>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { backgroundColor: 'white' } }}>
            <Stack.Screen name="HomeScreen" component={Home} />
          </Stack.Navigator>
        </NavigationContainer>
      </View>
    </StoreProvider>
  );
}

function Home() {
  // Takes the dispatch of the store from `HomePieces`. The two buttons above the profile card
  // dispatch independently, so the card can be seen after neither, after joining alone, or after
  // both.
  const dispatch = useAppDispatch();
  return (
    <ScrollView>
      <Sample title="The cleaner's level: nothing, loading, loaded">
        <BCButton thin mb="2" onPress={() => dispatch(joined)}>
          Join the marketplace
        </BCButton>
        <BCButton thin mb="2" onPress={() => dispatch(setScoreMetrics({ score_level: 'better_access', score_state: 'up_state' }))}>
          Load the score
        </BCButton>
        <CleanerProfileCard />
      </Sample>
      <Sample title="E-mail address and phone number to confirm">
        <EmailAndPhoneConfirmationPrompt />
      </Sample>
      <Sample title="All notifications off">
        <BCButton thin mb="2" onPress={() => dispatch(updateAllNotificationDisabled(true))}>
          Turn them off
        </BCButton>
        <NotificationsFooterBadge />
      </Sample>
      <Sample title="An offer: on the home screen, in a list, accepted">
        <OfferCardBody isOnHomeScreen offer={offer} />
        <OfferCardBody offer={offer} />
        <OfferCardBody offer={{ ...offer, status: 'ACCEPTED' }} />
      </Sample>
      <Sample title="The way to the invitations">
        <InviteCustomersCard />
      </Sample>
      <Sample title="An advertisement that can be hidden">
        <ColoredBanner
          title="Get paid the same day"
          titleButton="Learn more"
          colors={['#1B4DB1', '#0FA3B1']}
          buttonColor="#0B2A63"
          hide={() => {}}
        />
      </Sample>
      <Sample title="A button that sends once, however often it is pressed">
        <SubmitButton onPress={takeTwoSeconds}>Send</SubmitButton>
      </Sample>
      <Sample title="The bar of a screen that covers the tabs">
        <ModalHeader title="Terms and conditions" crossSide="right" close={() => {}} />
      </Sample>
    </ScrollView>
  );
}
