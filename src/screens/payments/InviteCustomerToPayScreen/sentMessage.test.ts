import { t } from '../../../utils/translation';
import { sentMessage } from './sentMessage';

test.each([
  [['Emily Carter'], 'Emily'],
  [['Emily Carter', 'Lucas Meyer'], 'Emily and Lucas'],
  [['Emily Carter', 'Lucas Meyer', 'Sofia Marino', 'Daniel Novak', 'Grace Okafor'], 'Emily, Lucas, Sofia and Daniel'],
])('the message to %j names %s', (customers, names) => expect(sentMessage(t, customers)).toMatch(new RegExp(`sent to ${names}\\.$`)));
