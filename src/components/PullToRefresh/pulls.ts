type Pulls = {
  /** Hears how far the content is being pulled down. */
  onPull: (distance: number) => void;
  onRelease: () => void;
};

/** After so many milliseconds without a turn of the wheel, the next one begins another pull. */
const WHEEL_PAUSE = 200;

/** Follows a finger or the wheel that pulls an area down whose content stands at its top. Gives the way to stop. */
export function followPulls(area: HTMLElement, { onPull, onRelease }: Pulls): () => void {
  let start: Touch | undefined;
  const touch = ({ touches: [finger], touches, target }: TouchEvent) => {
    start = touches.length === 1 && isAtTop(target, area) ? finger : undefined;
  };
  const move = ({ touches: [finger] }: TouchEvent) => {
    if (!start || !finger) return;
    const distance = finger.clientY - start.clientY;
    // Scrolled instead, or swiped to the side.
    if (distance < Math.abs(finger.clientX - start.clientX)) lift();
    else onPull(distance);
  };
  const lift = () => {
    if (start) onRelease();
    start = undefined;
  };

  let turned: number | undefined;
  let pause: ReturnType<typeof setTimeout> | undefined;
  const turn = ({ deltaY, target }: WheelEvent) => {
    // What only comes to rest at the top has begun below it.
    turned ??= isAtTop(target, area) ? 0 : Number.POSITIVE_INFINITY;
    turned -= deltaY;
    if (turned > 0 && turned < Number.POSITIVE_INFINITY) onPull(turned / 2);
    clearTimeout(pause);
    pause = setTimeout(() => {
      turned = undefined;
      onRelease();
    }, WHEEL_PAUSE);
  };

  const listeners = { touchstart: touch, touchmove: move, touchend: lift, touchcancel: lift, wheel: turn };
  const each = Object.entries(listeners) as [string, EventListener][];
  for (const [name, listener] of each) area.addEventListener(name, listener, { passive: true });
  return () => {
    clearTimeout(pause);
    for (const [name, listener] of each) area.removeEventListener(name, listener);
  };
}

/** Also what scrolls inside the area has to stand at its top. */
function isAtTop(target: EventTarget | null, area: HTMLElement): boolean {
  for (let node = target as HTMLElement | null; node; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
    if (node === area) return true;
  }
  return false;
}
