import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useDebounce } from '../../../hooks/useDebounce';

export function useSearchBar() {
  const [isShown, setIsShown] = useState(false);
  const [text, setText] = useState('');

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setText('');
    setIsShown(!isShown);
  };

  return { isShown, text, setText, toggle, search: useDebounce(text.trim(), 500) };
}
