import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationHeader } from '../../../components/ApplicationHeader';
import { navigate } from '../../../utils/navigation';
import { ApplicationProfileSteps, TYPES } from '../../../utils/requirements/application';
import { themeColors } from '../../../utils/themeColors';
import { AfterWorkReferences } from './AfterWorkReferences';
import { CleaningExperience } from './CleaningExperience';
import { Profile } from './Profile';
import { ServiceArea } from './ServiceArea';
import { WorkReferences } from './WorkReferences';

type MarketplaceApplicationEditProps = StaticScreenProps<
  | {
      /** The step's title. */
      name?: string;
      type?: string;
      /** Of the profile's steps the first one to show. */
      step?: ApplicationProfileSteps;
      /** It is the only one: the way back leaves the screen. */
      singlePage?: boolean;
      /** The application was refused. */
      isDenied?: boolean;
    }
  | undefined
>;

/** The form of one step of the marketplace application. */
export function MarketplaceApplicationEdit({ route: { params = {} } }: MarketplaceApplicationEditProps) {
  const { name = '', type = '', singlePage = false, isDenied = false } = params;
  const navigation = useNavigation();
  const [profileStep, setProfileStep] = useState(params.step ?? ApplicationProfileSteps.PROFILE_PICTURE);

  /** An answer may come when the cleaner is already somewhere else. */
  const openList = () => {
    if (navigation.isFocused()) navigate('MarketplaceApplicationListScreen');
  };
  const leave = useEffectEvent(openList);
  const isKnown = Object.values<string>(TYPES).includes(type);
  useEffect(() => {
    if (!isKnown) leave();
  }, [isKnown]);

  const goBack = () => {
    if (type === TYPES.PROFILE && !singlePage && profileStep > 1) setProfileStep(profileStep - 1);
    else navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      <ApplicationHeader title={name} goBack={isDenied ? undefined : goBack} />
      {type === TYPES.CLEANING_EXPERIENCE && <CleaningExperience parentNextStep={openList} />}
      {type === TYPES.SERVICE_AREA && <ServiceArea parentNextStep={openList} />}
      {type === TYPES.PROFILE && <Profile step={profileStep} goOn={() => setProfileStep(profileStep + 1)} parentNextStep={openList} />}
      {type === TYPES.WORK_REFERENCES && <WorkReferences parentNextStep={openList} isApplicationDenied={isDenied} />}
      {type === TYPES.AFTER_WORK_REFERENCES && <AfterWorkReferences parentNextStep={openList} />}
      {type === TYPES.APPLICATION_REVIEW && <WorkReferences parentNextStep={openList} />}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen } });
