/*
 * Leads through the steps one at a time, drawing the current card above a box with its text,
 * progress dots and buttons. The index in active is the only state; the step, the disabled back
 * button and the changed last button all follow from it. Moving on scrolls the screen behind to
 * the step's position and then changes the index. Skipping and finishing take the same path: back
 * to the top, then a report to the parent, which has to remove the tour.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StepGuard } from '@brcv/brindlecove-shared-react/StepGuard';
import { type ReactElement, type RefObject, useState } from 'react';
import { LayoutAnimation, type ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

const testIds = {
  MODAL_TIP_TOUR: 'modal-tip-tour',
  BUTTON_RETURN_STEP: 'button-return-step',
  BUTTON_NEXT_STEP: 'button-next-step',
  BUTTON_SKIP_STEP: 'button-skip-step',
};

/** `y` is the scroll position at which the screen shows the explained card. */
export type TipStep = { title: string; text: string; component: ReactElement; y: number };

/**
 * setShowedTips is called once the tour is finished or skipped, without saying which. The steps
 * should keep their order and number while the tour is shown, as progress is stored as an index.
 */
type TipTourProps = { scrollRef: RefObject<ScrollView | null>; setShowedTips: () => void; steps: readonly TipStep[] };

/** Series of tips over a dimmed screen, which scrolls to the explained cards. */
export function TipTour({ scrollRef, setShowedTips, steps }: TipTourProps) {
  const t = useT();
  // Added to 18 as bottom padding, so the tip stays clear of the system area: an inset of 34 gives
  // 52.
  const { bottom } = useSafeAreaInsets();
  // Starts at the first step on each mount; progress isn't kept elsewhere.
  const [active, setActive] = useState(0);
  const step = steps[active];
  const isFirst = active === 0;
  // With four steps, this holds at index 3, where the next button turns into the closing one. That
  // keeps show from being called with an index past the end.
  const isLast = active === steps.length - 1;

  // The scroll view jumps without its own animation, while configureNext animates the layout
  // change of the following render. It therefore has to run before the state update that causes
  // that render. If the ref is still null, the scroll is skipped.
  const scrollTo = (y: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    scrollRef.current?.scrollTo({ y, animated: false });
  };
  // Callers keep the index in range: back is disabled at 0, and next closes the tour at the last
  // step.
  const show = (index: number) => {
    scrollTo(steps[index]?.y ?? 0);
    setActive(index);
  };
  // The screen returns to the top first, because setShowedTips may unmount the tour.
  const close = () => {
    scrollTo(0);
    setShowedTips();
  };

  // Covers an empty list, where steps[0] is undefined. The check has to stay below the hooks,
  // which must run in the same order on every render.
  if (!step) return null;
  return (
    <View accessible={false} style={[styles.layer, { paddingBottom: bottom + 18 }]} {...setTestId(testIds.MODAL_TIP_TOUR, false)}>
      {/* If a card doesn't fit above the tip, its lower part is cut off. */}
      <View style={styles.component}>{step.component}</View>
      <StepGuard step={active} style={styles.tip}>
        <BCText textStyle="title4" color="white">
          {step.title}
        </BCText>
        <BCText textStyle="body2" color="white">
          {step.text}
        </BCText>
        <View style={styles.dots}>
          {steps.map(({ title }, index) => (
            <View key={title} style={[styles.dot, index === active && styles.activeDot]} />
          ))}
        </View>
        <View style={styles.buttons}>
          <TouchableOpacity
            {...setTestId(testIds.BUTTON_RETURN_STEP)}
            accessibilityRole="button"
            disabled={isFirst}
            style={[styles.button, isFirst && styles.inactive]}
            onPress={() => show(active - 1)}
          >
            <Icon name="arrow-right" size={18} color={isFirst ? themeColors.gray : themeColors.white} style={styles.turned} />
          </TouchableOpacity>
          <TouchableOpacity
            {...setTestId(testIds.BUTTON_NEXT_STEP)}
            accessibilityRole="button"
            style={[styles.button, isLast ? styles.last : styles.next]}
            onPress={() => (isLast ? close() : show(active + 1))}
          >
            {isLast ? (
              <BCText textStyle="headline1" color="white">
                {t('marketplaceProfile.tips.gotIt')}
              </BCText>
            ) : (
              <Icon name="arrow-right" size={18} color={themeColors.text} />
            )}
          </TouchableOpacity>
        </View>
        <TouchableOpacity {...setTestId(testIds.BUTTON_SKIP_STEP)} accessibilityRole="button" hitSlop={8} onPress={close}>
          <BCText color="white" textAlign="center">
            {t('skip')}
          </BCText>
        </TouchableOpacity>
      </StepGuard>
    </View>
  );
}

/**
 * The layer covers its parent and pushes its content to the bottom; its black has alpha 0x4d, 77
 * of 255 or about 30%. Only the card has flexShrink, so on a small screen it gives way and the tip
 * keeps its full height. The back button mirrors the right arrow with scaleX -1.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'flex-end', padding: 8, backgroundColor: '#0000004d' },
  component: { flexShrink: 1, overflow: 'hidden', marginBottom: 8 },
  tip: { gap: 10, padding: 16, borderRadius: 4, backgroundColor: themeColors.text },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: themeColors.passiveDotColor },
  activeDot: { backgroundColor: themeColors.secondary },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: themeColors.white,
    borderRadius: 4,
  },
  turned: { transform: [{ scaleX: -1 }] },
  inactive: { borderColor: themeColors.gray },
  next: { backgroundColor: themeColors.white },
  last: { borderColor: themeColors.secondary, backgroundColor: themeColors.secondary },
});
