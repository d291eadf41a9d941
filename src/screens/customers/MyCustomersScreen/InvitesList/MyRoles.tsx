import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useT } from '../../../../hooks/useT';
import type { Invite } from '../../../../services/invites';
import { setTestId } from '../../../../utils/testIds';
import { myCustomersScreenTestIds as ids } from '../testIds';
import { formatDisplayedRoles } from './formatters';

export function MyRoles({ inviteIndex, roles }: { inviteIndex: number; roles: NonNullable<Invite['project_types']> }) {
  const t = useT();
  const [areAllShown, setAreAllShown] = useState(false);
  const names = roles.map(({ translated_key }) => translated_key);
  const hasMore = names.length > 1;
  return (
    <Pressable accessible={false} onPress={() => setAreAllShown(!areAllShown)}>
      <BCText>
        {`${t('withColon', { label: t('inviteScreen.myRoles') })} `}
        <BCText {...setTestId(`${ids.INVITE_ROLES_TEXT_PREFIX}-${inviteIndex}`)}>
          {`${formatDisplayedRoles(areAllShown ? names : names.slice(0, 1), t)} `}
        </BCText>
        {hasMore && (
          <BCText color="main" {...setTestId(`${ids.INVITE_TOGGLE_MORE_ROLES_LINK_PREFIX}-${inviteIndex}`)}>
            {areAllShown ? t('rotamintAssigneesCard.showLess') : t('andMore', { count: names.length - 1 })}
          </BCText>
        )}
      </BCText>
    </Pressable>
  );
}
