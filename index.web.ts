// Safari 16 lacks this function.
URL.canParse ??= (url, base) => {
  try {
    return Boolean(new URL(url, base));
  } catch {
    return false;
  }
};

/** In a wide window, the app runs in an iframe of a phone's size, so that all measurements match those of a phone. */
const isWide = window.innerWidth > 600 && window === window.top;

if (isWide) {
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = 'Zelmo';
  frame.allow = 'camera; microphone; geolocation; clipboard-write';
  frame.style.cssText = 'border: 0; border-radius: 24px; box-shadow: 0 8px 40px #0003; height: min(844px, 96vh); width: 390px';
  document.body.style.cssText = 'align-items: center; background: #dfe3ea; display: flex; justify-content: center';
  document.body.replaceChildren(frame);
} else {
  require('./src/platform/pressKeys.web');
  require('./index.ts');
}
