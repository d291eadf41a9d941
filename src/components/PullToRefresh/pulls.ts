type Pulls = {
  /** Called with the distance while the content is being pulled down. */
  onPull: (distance: number) => void;
  onRelease: () => void;
};

/** Milliseconds without a wheel event after which the next one starts a new pull. */
const WHEEL_PAUSE = 200;

/** Detects when a finger or the mouse wheel pulls down an area that is scrolled to its top. Returns a function that stops this. */
export function followPulls(area: HTMLElement, { onPull, onRelease }: Pulls): () => void {
  let start: Touch | undefined;
  const touch = ({ touches: [finger], touches, target }: TouchEvent) => {
    start = touches.length === 1 && isAtTop(target, area) ? finger : undefined;
  };
  const move = ({ touches: [finger] }: TouchEvent) => {
    if (!start || !finger) return;
    const distance = finger.clientY - start.clientY;
    // The finger moves up or sideways.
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
    // Scrolling that started further down doesn't count, even if it reaches the top.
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

/** Elements that scroll within the area have to be at their top, too. */
function isAtTop(target: EventTarget | null, area: HTMLElement): boolean {
  for (let node = target as HTMLElement | null; node; node = node.parentElement) {
    if (node.scrollTop > 0) return false;
    if (node === area) return true;
  }
  return false;
}
