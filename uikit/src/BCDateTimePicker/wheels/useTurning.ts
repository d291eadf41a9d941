import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';

export const ROW_HEIGHT = 54;

type TurningOptions = {
  length: number;
  isEndless: boolean;
  selectedIndex: number;
  /** Called as soon as the final position is known, without waiting for the animation. */
  onTurn: (index: number) => void;
};

/**
 * Manages the movement of a wheel, which always stops at a whole row. The row numbers of an endless wheel keep counting in both directions.
 * If `selectedIndex` doesn't follow `onTurn`, the wheel turns back.
 */
export function useTurning({ length, isEndless, selectedIndex, onTurn }: TurningOptions) {
  const [position] = useState(() => new Animated.Value(selectedIndex));
  const [middleRow, setMiddleRow] = useState(selectedIndex);
  const [restingRow, setRestingRow] = useState(selectedIndex);

  const indexOf = (row: number) => ((row % length) + length) % length;
  const nearestRow = (place: number) => Math.round(isEndless ? place : Math.min(Math.max(place, 0), length - 1));

  const showMiddle = useEffectEvent((place: number) => setMiddleRow(nearestRow(place)));
  useEffect(() => {
    const id = position.addListener(({ value }) => showMiddle(value));
    return () => position.removeListener(id);
  }, [position]);

  const turnTo = (row: number, duration = 200) => {
    setRestingRow(row);
    Animated.timing(position, { toValue: row, duration, easing: Easing.out(Easing.cubic), useNativeDriver: false }).start();
  };

  const restNear = (place: number, duration?: number) => {
    const row = nearestRow(place);
    turnTo(row, duration);
    if (indexOf(row) !== selectedIndex) onTurn(indexOf(row));
  };

  const difference = selectedIndex - indexOf(restingRow);
  const followOwner = useEffectEvent(() => turnTo(restingRow + difference - (isEndless ? length * Math.round(difference / length) : 0)));
  useEffect(() => {
    if (difference !== 0) followOwner();
  }, [difference]);

  const movedAt = useRef(0);
  const gesture = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetY([-5, 5])
    .onBegin(() => {
      position.stopAnimation();
      position.extractOffset();
    })
    .onUpdate(({ translationY }) => {
      movedAt.current = Date.now();
      position.setValue(-translationY / ROW_HEIGHT);
    })
    .onFinalize(({ velocityY }) => {
      // The reported speed is that of the last movement, even if the finger has rested since.
      const isFlick = Date.now() - movedAt.current < 60;
      const coasting = isFlick ? (-velocityY / ROW_HEIGHT) * coastingSeconds : 0;
      position.flattenOffset();
      position.stopAnimation((place) => restNear(place + coasting, Math.min(200 + Math.abs(coasting) * 50, 900)));
    });

  const overshoot = 0.4;
  const [first, last] = isEndless ? [0, 1] : [-overshoot, length - 1 + overshoot];
  const offset = position.interpolate({
    inputRange: [first, last],
    outputRange: [-first * ROW_HEIGHT, -last * ROW_HEIGHT],
    extrapolate: isEndless ? 'extend' : 'clamp',
  });

  return { offset, middleRow, indexOf, gesture, turnBy: (rows: number) => restNear(restingRow + rows) };
}

/** A flick turns the wheel as far as its speed would in this time. */
const coastingSeconds = 0.25;
