import { TurboModuleRegistry } from 'react-native';

type SourceCode = { getConstants: () => { scriptURL?: string | null } };

/** A phone's app has no page that it came from. */
export const pageOrigin: string | undefined = undefined;

/** The machine that serves the script to a phone in development, as the phone names it; absent in an installed build. */
export const developmentMachine = /^https?:\/\/([^:/]+)/.exec(
  TurboModuleRegistry.get<SourceCode & object>('SourceCode')?.getConstants().scriptURL ?? '',
)?.[1];
