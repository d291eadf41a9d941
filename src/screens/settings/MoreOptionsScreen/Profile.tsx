import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { Pressable, StyleSheet, View } from 'react-native';
import { StarRating } from '../../../components/StarRating';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { moreOptionsScreenTestIds as ids } from './testIds';

export function Profile() {
  const t = useT();
  const { firstName, lastName, imageUrl, rating, reviewsNumber, isMarketplaceVisible, finishedAccountSetup } = useAppSelector(
    (state) => state.contractor,
  );
  const isOnMarketplace = isMarketplaceVisible && finishedAccountSetup;
  const fullName = `${firstName} ${lastName}`;
  const openProfile = () => navigate(isOnMarketplace ? 'MarketplaceProfileScreen' : 'EditProfileScreen');

  return (
    <View style={styles.column}>
      <Pressable {...setTestId(ids.PROFILE_PHOTO)} role="button" onPress={openProfile}>
        <BCAvatar tile size={100} source={{ uri: imageUrl }} name={fullName} />
        <View style={styles.badge}>
          <Icon name={isOnMarketplace ? 'user' : 'user-pen'} size={16} color={themeColors.main} />
        </View>
      </Pressable>
      <Pressable accessible={false} onPress={openProfile}>
        <BCText {...setTestId(ids.CONTRACTOR_NAME)} textStyle="title1" textAlign="center" style={styles.white}>
          {fullName}
        </BCText>
      </Pressable>
      <Pressable {...setTestId(ids.REVIEWS_BUTTON)} role="button" hitSlop={8} style={styles.row} onPress={() => navigate('ReviewsScreen')}>
        <StarRating rating={rating} size={5} />
        <BCText color="white">{rating}</BCText>
        <BCText color="white" style={styles.link}>
          {reviewsNumber === 1 ? t('oneReview') : t('reviewsNumber', { reviewsCount: reviewsNumber })}
        </BCText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -8,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: themeColors.white,
  },
  white: { color: themeColors.white },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  link: { textDecorationLine: 'underline' },
});
