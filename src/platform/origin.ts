import { TurboModuleRegistry } from 'react-native';

type SourceCode = { getConstants: () => { scriptURL?: string | null } };

export const pageOrigin: string | undefined = undefined;

/** Host of the development server, under the name that the phone uses. Undefined in an installed build. */
export const developmentMachine = /^https?:\/\/([^:/]+)/.exec(
  TurboModuleRegistry.get<SourceCode & object>('SourceCode')?.getConstants().scriptURL ?? '',
)?.[1];
