import { BCContainer, BCSearchBar, type BCSearchBarProps } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ComponentProps } from 'react';
import { useT } from '../../hooks/useT';

type SearchBarProps = BCSearchBarProps & Omit<ComponentProps<typeof BCContainer>, keyof BCSearchBarProps>;

/** `BCSearchBar` with the app's icons, in a container that receives the spacing. */
export function SearchBar({
  value,
  onChangeText,
  placeholder,
  searchIcon = <Icon name="magnifying-glass" size={16} color="gray" />,
  clearIcon = value ? <Icon name="circle-xmark" size={16} color="gray" /> : undefined,
  shadow,
  autoFocus,
  fieldRef,
  testId,
  clearButtonTestId,
  ...box
}: SearchBarProps) {
  const t = useT();
  return (
    <BCContainer bg="transparent" {...box}>
      <BCSearchBar
        value={value}
        onChangeText={onChangeText}
        placeholder={placeholder}
        searchIcon={searchIcon}
        clearIcon={clearIcon}
        clearLabel={t('buttons.clearFilter')}
        shadow={shadow}
        autoFocus={autoFocus}
        fieldRef={fieldRef}
        testId={testId}
        clearButtonTestId={clearButtonTestId}
      />
    </BCContainer>
  );
}
