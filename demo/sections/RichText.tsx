/*
 * Shows what ParsedText makes of strings with HTML tags, in four samples: bold text with a named
 * link, a web address, entities beside a stray bracket and an unclosed tag, and white text on a
 * coloured ground. The one piece of state counts presses of the named link and appears in the
 * first title.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ParsedText } from '../../src/components/ParsedText';
import { Sample } from '../Sample';

export function RichText() {
  const [presses, setPresses] = useState(0);
  // Reaches ParsedText under the shorthand key linkTerms, the word that also stands as href in the
  // string, so a rename here has to be made there too.
  const linkTerms = () => setPresses(presses + 1);
  return (
    <>
      <Sample title={`Bold spans and a named link, pressed ${presses} times`}>
        <ParsedText customLinkPress={{ linkTerms }}>
          {
            "<b>Get paid faster:</b> shorter and faster processing times. Read our <a href='linkTerms'>Terms & Conditions</a> to learn more."
          }
        </ParsedText>
      </Sample>
      <Sample title="An address, with a question before it opens">
        <ParsedText showAlertBeforeOpeningLink textStyle="body2">
          {"Read <a href='https://example.com'>how it works</a>."}
        </ParsedText>
      </Sample>
      <Sample title="Line break, strong, what is no mark-up">
        <ParsedText>{'<strong>Reviewed by our team.</strong><br>It&#39;s 3 < 5, and <b>this stays open.'}</ParsedText>
      </Sample>
      <Sample title="White on colour">
        <View style={{ padding: 16, backgroundColor: '#2298AC' }}>
          <ParsedText color="white" textAlign="center" textStyle="headline2">
            {"Your call is <b>on Monday</b>. <a href='linkTerms'>Change it</a>"}
          </ParsedText>
        </View>
      </Sample>
    </>
  );
}
