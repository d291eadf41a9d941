import { BCButton } from '@brcv/brindlecove-shared-react';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { CleanerProfileCard } from '../../src/components/CleanerProfileCard';
import { EmailAndPhoneConfirmationPrompt } from '../../src/components/EmailAndPhoneConfirmationPrompt';
import { NotificationsFooterBadge } from '../../src/components/NotificationsFooterBadge';
import { setScoreMetrics } from '../../src/reducers/cleanerProfile';
import { setProfile, updateAllNotificationDisabled } from '../../src/reducers/contractor';
import { createStore, useAppDispatch } from '../../src/reducers/store';
import { Sample } from '../Sample';

const joined = {
  type: setProfile.type,
  payload: { profileInfo: { is_marketplace_visible: true, finishedAccountSetup: true, emailConfirmed: false, phoneConfirmed: false } },
};

const Stack = createStackNavigator();

/** The pieces that read the store and open screens. */
export function HomePieces() {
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
    </ScrollView>
  );
}
