/*
 * Fills in `URL.canParse` where it is missing, then loads the app through `startInPhoneFrame`.
 */
import { startInPhoneFrame } from './src/platform/phoneFrame.web';

// Safari 16 lacks this function.
URL.canParse ??= (url, base) => {
  try {
    return Boolean(new URL(url, base));
  } catch {
    return false;
  }
};

// Loads with `require`, since an `import` would run before the function above is set.
startInPhoneFrame(() => {
  require('./src/platform/pressKeys.web');
  require('./index.ts');
});
