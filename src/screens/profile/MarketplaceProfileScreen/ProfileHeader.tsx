/*
 * Shows the contractor's photo, name, place and year of joining, and is the way into the profile
 * editor. A tap on the photo or the name doesn't navigate at once but sets isAsking, which opens a
 * confirmation; confirming closes it and goes to the editor. Super cleaners also get a tag that
 * opens an explanation. With readonly, all of these touch targets are disabled, so the
 * confirmation can't open.
 */
import { BCAvatar, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { GenericModal } from '../../../components/modals/GenericModal';
import { Tag } from '../../../components/Tag';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { webPages } from '../../../utils/webPages';

/**
 * Exported so that the elements can be found from outside by these ids. Code that uses the string
 * itself depends on its exact spelling.
 */
export const profileHeaderTestIds = {
  CONTRACTOR_FULL_NAME: 'contrator-full-name',
  ACTION_PHOTO_OPEN_MODAL_EDIT_INFORMATION: 'action-photo-open-modal-edit-information',
  ACTION_NAME_OPEN_MODAL_EDIT_INFORMATION: 'action-name-open-modal-edit-information',
  BUTTON_OPEN_WEBVIEW_MODAL_EDIT_INFORMATION: 'button-open-webview-modal-edit-information',
  BUTTON_CANCEL_MODAL_EDIT_INFORMATION: 'cancel-button-modal-edit-information',
};
const ids = profileHeaderTestIds;

export function ProfileHeader({ readonly = false }: { readonly?: boolean }) {
  const t = useT();
  const text = (key: string) => t(`marketplaceProfile.profileScreen.${key}`);
  // Here state is a field of the contractor that forms part of the place, not the Redux state,
  // which the selector calls store.
  const { imageUrl, firstName, lastName, isSuperCleaner, state, country, createdAt } = useAppSelector((store) => store.contractor);
  // The hook returns the formatting function, which is called at once. If the result is empty, the
  // line below the name leaves out the joining label and the bullet too.
  const joinedIn = useFormatDate()(createdAt, 'YYYY');
  const [isAsking, setIsAsking] = useState(false);
  const name = `${firstName} ${lastName}`;
  // Empty parts are dropped before joining, so no stray comma remains: 'Texas' and 'USA' give
  // 'Texas, USA', while a missing state gives just 'USA'.
  const place = [state, country].filter(Boolean).join(', ');

  // The text goes through t directly because the text helper takes only a key and couldn't pass on
  // the article.
  const explain = () =>
    navigate('ModalExplanationScreen', {
      headerTitle: text('superCleaner.title'),
      title: text('superCleaner.title'),
      text: t('marketplaceProfile.profileScreen.superCleaner.text', { article: webPages.successfulCleaner }),
    });
  // The question is closed first because its state lives in this component: if the header stays
  // mounted under the editor, the modal would otherwise still be open.
  const edit = () => {
    setIsAsking(false);
    navigate('EditProfileScreen');
  };
  // Spread on both the photo and the name, so the two targets open the same question and are
  // disabled together.
  const ask = { disabled: readonly, onPress: () => setIsAsking(true) };

  return (
    <View style={styles.header}>
      <TouchableOpacity accessibilityRole="button" {...ask} {...setTestId(ids.ACTION_PHOTO_OPEN_MODAL_EDIT_INFORMATION)}>
        <BCAvatar size={100} source={{ uri: imageUrl }} name={name} />
        <View style={styles.edit}>
          <Icon name="user-pen" size={18} color={themeColors.main} />
        </View>
      </TouchableOpacity>
      <TouchableOpacity accessible={false} {...ask} {...setTestId(ids.ACTION_NAME_OPEN_MODAL_EDIT_INFORMATION)}>
        <BCText textStyle="title1" color="white" textAlign="center" {...setTestId(ids.CONTRACTOR_FULL_NAME)}>
          {`${name} `}
        </BCText>
      </TouchableOpacity>
      {isSuperCleaner && (
        <TouchableOpacity accessibilityRole="button" disabled={readonly} onPress={explain}>
          <Tag
            text={text('superCleaner.title')}
            textColor={themeColors.white}
            rightIcon={<Icon name="circle-info" size={14} color={themeColors.white} />}
          />
        </TouchableOpacity>
      )}
      <BCText color="white" textAlign="center">
        {[place, joinedIn && `${t('marketplaceProfile.joined')} ${joinedIn}`].filter(Boolean).join(' • ')}
      </BCText>
      <GenericModal
        vertical
        show={isAsking}
        close={() => setIsAsking(false)}
        title={text('profileEditAlert.title')}
        description={text('profileEditAlert.text')}
        buttons={[
          {
            label: text('profileEditAlert.confirm'),
            action: edit,
            textProps: { color: 'main' },
            testId: ids.BUTTON_OPEN_WEBVIEW_MODAL_EDIT_INFORMATION,
          },
          {
            label: text('profileEditAlert.cancel'),
            // Cancelling does the same as the modal's own close: it resets the flag and stays on
            // the profile.
            action: () => setIsAsking(false),
            textProps: { color: 'gray' },
            testId: ids.BUTTON_CANCEL_MODAL_EDIT_INFORMATION,
          },
        ]}
      />
    </View>
  );
}

/**
 * The pencil lies in a circle, as its radius of 20 is half of its 40 by 40 size. The negative
 * offsets let it stick out by 8 on the right and 4 at the bottom of the photo.
 */
const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 4, width: '100%' },
  edit: {
    position: 'absolute',
    right: -8,
    bottom: -4,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: themeColors.white,
  },
});
