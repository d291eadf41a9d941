import { type ReactNode, useState } from 'react';
import { Pressable, type PressableProps } from 'react-native';

type HighlightButtonProps = Omit<PressableProps, 'children' | 'onPress'> & {
  onPress: () => void;
  children: (isPressed: boolean) => ReactNode;
};

/** Button that is highlighted for a moment before its action changes the view. */
export function HighlightButton({ onPress, children, ...props }: HighlightButtonProps) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Pressable
      role="button"
      {...props}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setTimeout(() => setIsPressed(false), highlightTime)}
      onPress={() => setTimeout(onPress, highlightTime)}
    >
      {children(isPressed)}
    </Pressable>
  );
}

const highlightTime = 100;
