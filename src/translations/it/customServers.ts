/*
 * Holds the message that sends testers from custom servers to quality or production ones.
 */
import type { Texts } from '../texts';

export const customServers: Texts = {
  errorMessage: {
    notWorkingOnCustomServers:
      'The Rotamint connection and problems related to the APIs are not enabled on custom servers. Please test them from the quality or production servers.',
  },
};
