/** Calls `start`. A wide window shows its page in an iframe of a phone's size instead, so that all measurements match those of a phone. */
export function startInPhoneFrame(start: () => void): void {
  const isWide = window.innerWidth > 600 && window === window.top;
  if (!isWide) {
    start();
    return;
  }
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = 'Zelmo';
  frame.allow = 'camera; microphone; geolocation; clipboard-write';
  frame.style.cssText = 'border: 0; border-radius: 24px; box-shadow: 0 8px 40px #0003; height: min(844px, 96vh); width: 390px';
  document.body.style.cssText = 'align-items: center; background: #dfe3ea; display: flex; justify-content: center';
  document.body.replaceChildren(frame);
}
