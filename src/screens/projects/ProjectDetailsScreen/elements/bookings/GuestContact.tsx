/*
 * Shows a guest's email address and phone number as links, each only if there is one. A press
 * passes a `mailto:` or `tel:` address to `openUrl`. The visible text stays readable, while the
 * address behind it is escaped or reduced to digits and plus signs.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { openUrl } from '../../../../../utils/openUrl';
import { formatPhoneNumberToCall } from '../../../../../utils/phone';
import { projectDetailsScreenTestIds } from '../../../../../utils/projectTestIds';
import { setTestId } from '../../../../../utils/testIds';
import { ElementIcon } from '../frame';

const ids = projectDetailsScreenTestIds.NEXT_BOOKING;

export function GuestContact({ email, phone }: { email?: string; phone?: string }) {
  // This form is displayed. The link drops the other characters: "+1 305-555-0177" would become
  // `tel:+13055550177`.
  const number = formatPhoneNumberToCall(phone);
  return (
    <>
      {email ? <ContactLink testId={ids.EMAIL} icon="envelope" text={email} address={mailAddress(email)} /> : null}
      {number && <ContactLink testId={ids.PHONE_NUMBER} icon="phone" text={number} address={`tel:${number.replace(/[^\d+]/g, '')}`} />}
    </>
  );
}

/** Escapes special characters, because guests enter this address: it must not add a subject, a text or another recipient. */
const mailAddress = (email: string) => `mailto:${email.replace(/[%?&#,;\s]/g, encodeURIComponent)}`;

/**
 * `address` is the complete URL with its scheme, ready to open.
 */
type ContactLinkProps = { testId: string; icon: GlyphName; text: string; address: string };

const ContactLink = ({ testId, icon, text, address }: ContactLinkProps) => (
  <TouchableOpacity {...setTestId(testId)} accessibilityRole="link" style={styles.link} onPress={() => openUrl(address)}>
    <ElementIcon name={icon} size={12} />
    <BCText textStyle="body2" color="secondary" style={styles.text}>
      {text}
    </BCText>
  </TouchableOpacity>
);

/**
 * `flexShrink` lets a long email address wrap instead of running out of the row.
 */
const styles = StyleSheet.create({
  link: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
