import {
  BCChip,
  BCHomeContent,
  BCHorizontalCard,
  BCMessageCard,
  BCNotificationItem,
  BCNotificationItemHome,
  BCPaymentCard,
  BCText,
} from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sample } from '../Sample';

const nothing = () => {};

export function Cards() {
  const [isVoid, setIsVoid] = useState(false);
  return (
    <>
      <Sample title="Horizontal card: with line and footer, without">
        <View style={styles.rows}>
          <BCHorizontalCard
            p={2}
            lineColor="main"
            LeftContent={() => <BCText>Left</BCText>}
            RightContent={() => <BCText>Right</BCText>}
            FooterContent={() => <BCText textStyle="caption">Footer</BCText>}
          />
          <BCHorizontalCard p={2} disableShadow LeftContent={() => <BCText>Left</BCText>} RightContent={() => <BCText>Right</BCText>} />
        </View>
      </Sample>
      <Sample title="Payments: plain, with a status, voidable by a swipe to the left">
        <View style={styles.rows}>
          <BCPaymentCard price="$85.00" date="Mar 4, 2024" name="Ana Braga" status="Paid" id={12} lineColor="green" onPress={nothing} />
          <BCPaymentCard
            price="$1,250.00"
            date="Mar 14, 2024"
            name="The Very Long Name of a Property Management Company"
            status={<BCChip variant="danger">Late</BCChip>}
            lineColor="error"
            onPress={nothing}
          />
          <BCPaymentCard
            voidable
            price="$85.00"
            date="Mar 4, 2024"
            name="Ana Braga"
            status={isVoid ? 'Void' : 'Scheduled'}
            id={13}
            lineColor="main"
            onPress={nothing}
            handleVoid={() => setIsVoid(true)}
          />
        </View>
      </Sample>
      <Sample title="Messages: unread, read, long">
        <View style={styles.rows}>
          <BCMessageCard
            name="Ana"
            fullName="Ana Braga"
            latestMessage="See you at ten"
            time="9:41 AM"
            isOnline
            unreadCount={12}
            onPress={nothing}
          />
          <BCMessageCard name="Ana" latestMessage="Thank you!" time="Yesterday" onPress={nothing} />
          <BCMessageCard
            name="The Very Long Name of a Property Management Company"
            latestMessage="The key lies under the blue flower pot beside the door, as always."
            time="Mar 4"
            unreadCount={1234}
            onPress={nothing}
          />
        </View>
      </Sample>
      <Sample title="Home row">
        <BCHomeContent
          name="Ana Braga"
          Title={() => <BCText textStyle="headline1">Ana Braga</BCText>}
          Subtitle={() => <BCText textStyle="caption">Two bedrooms, one bath</BCText>}
          RightTop={() => <BCText>$85.00</BCText>}
          RightBottom={() => <BCText textStyle="caption">Today</BCText>}
        />
      </Sample>
      <Sample title="Notifications: unread, read, short form">
        <View style={styles.rows}>
          <BCNotificationItem
            title="New offer"
            text="Ana Braga asks you to clean her flat on Monday."
            hour="9:41 AM"
            day="Today"
            notificationIcon={<Icon name="circle-info" />}
            onPress={nothing}
          />
          <BCNotificationItem wasRead text="Your payment is on its way." hour="8:00 AM" day="Yesterday" onPress={nothing} />
          <BCNotificationItemHome day="Today" hour="9:41 AM" text="Ana Braga asks you to clean her flat on Monday." />
        </View>
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: 12 } });
