import { startInPhoneFrame } from '../src/platform/phoneFrame.web';

startInPhoneFrame(() => require('./index.tsx'));
