export const versionNumberTestIds = {
  CHECK_FOR_UPDATES: 'check-for-updates-button',
  VERSION_NUMBER: 'version-number',
};
