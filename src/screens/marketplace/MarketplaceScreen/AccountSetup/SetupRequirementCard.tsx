import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { ParsedText, UnderlinedText } from '../../../../components/ParsedText';
import { SideIconCard } from '../../../../components/SideIconCard';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import { redirectToLink } from '../../../../services/magicLinks';
import { askToRefresh } from '../../../../utils/askToRefresh';
import { deviceEvents } from '../../../../utils/deviceEvents';
import { logError } from '../../../../utils/logError';
import { navigate, type RouteName } from '../../../../utils/navigation';
import { STATUS, TYPES } from '../../../../utils/requirements/accountSetup';
import { LINKS } from '../../../../utils/requirements/cantBid';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import { toSnakeCase } from '../../../../utils/wording';
import { faceOf, type SetupCard } from './setupCards';

type SetupRequirementCardProps = {
  card: SetupCard;
  /** Called instead of the card's own action. */
  onValidate?: () => void;
  onInfoPressed: () => void;
};

/** Requirements that are completed on the web site. */
const pages: Readonly<Record<string, string | undefined>> = {
  [TYPES.BACKGROUND_CHECK]: LINKS.background_check,
  [TYPES.COVID_QUIZ]: LINKS.covid_course_quiz,
};

export function SetupRequirementCard({ card, onValidate, onInfoPressed }: SetupRequirementCardProps) {
  const t = useT();
  const phoneNumber = useAppSelector((state) => state.contractor.phoneNumber);
  const { definition, record } = card;
  const { look, icon, title, statusLine, description, infoLinkText, isCompleted, isDisabled } = faceOf(card, phoneNumber, t);
  const color = isCompleted ? 'main' : themeColors.midGrey;

  const openScreen = (params = {}) => navigate(definition.screen as RouteName, { ...record, ...params, ...definition.routeArguments });
  const press = () => {
    const page = pages[record.requirement];
    if (onValidate) onValidate();
    else if (page) redirectToLink(page, false, reloadAfterBrowser).catch(logError);
    else openScreen();
  };
  const reschedule = () => openScreen({ isReschedule: true });

  return (
    <SideIconCard
      {...setTestId(`marketplace-list-card-${toSnakeCase(definition.title)}`)}
      {...look}
      iconProps={{ ...look.iconProps, name: icon }}
      disabled={isDisabled}
      onPress={press}
    >
      <BCText textStyle="title4" color={isCompleted ? 'main' : 'text'}>
        {title}
      </BCText>
      <BCText textStyle="caption2" color={look.statusTextColor} style={styles.status}>
        {statusLine}
      </BCText>
      <ParsedText textStyle="body2" color={color} customLinkPress={{ link: reschedule }}>
        {description}
      </ParsedText>
      {record.requirement === TYPES.WELCOME_CALL && record.status === STATUS.SCHEDULED && (
        <View style={styles.links}>
          <WelcomeCallOptionsLinks onReschedulePressed={reschedule} onCancelPressed={() => openScreen({ isCancel: true })} />
        </View>
      )}
      {infoLinkText && (
        <UnderlinedText role="button" textStyle="body2" color={look.statusTextColor} m="0" mt="3" onPress={onInfoPressed}>
          {infoLinkText}
        </UnderlinedText>
      )}
    </SideIconCard>
  );
}

const reloadAfterBrowser = () => {
  askToRefresh(1500).then(() => deviceEvents.emit('ReloadRequirements'), logError);
};

function WelcomeCallOptionsLinks({ onReschedulePressed, onCancelPressed }: Record<'onReschedulePressed' | 'onCancelPressed', () => void>) {
  const t = useT();
  return (
    <ParsedText color="main" customLinkPress={{ rescheduleLink: onReschedulePressed, cancelLink: onCancelPressed }}>
      {t('marketplaceAccountSetup.welcomeCall.rescheduleOrCancel')}
    </ParsedText>
  );
}

const styles = StyleSheet.create({ status: { lineHeight: 24 }, links: { marginTop: 10 } });
