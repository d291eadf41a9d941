const rounds = Number(process.env.ROUNDS ?? 5);

/** CPU throttling rate: a phone is about this many times slower than the test machine. */
const slowdown = 4;

/** Tools for benchmarks: pages on a simulated slow phone, and measurements. */
export const pageTools = (browser, sandbox) => ({
  /** Runs `sample` several times, each time without open pages, and returns the median of each value. */
  async medians(sample) {
    const samples = [];
    for (let round = 0; round < rounds; round += 1) {
      samples.push(await sample());
      for (const context of browser.contexts()) await context.close();
    }
    return Object.fromEntries(Object.keys(samples[0]).map((name) => [name, median(samples.map((one) => one[name]))]));
  },

  /** Opens a page in a new browser context. `prepare` runs before it loads. */
  async openPage(url, prepare = async () => {}) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await prepare(page);
    await slowDown(page);
    await page.goto(url);
    return page;
  },

  /** Opens the app with the demo cleaner logged in. The CPU is only throttled once the page has loaded. */
  async openLoggedIn(path) {
    const [account] = sandbox.world.accounts;
    sandbox.world.devices['known-device'] = account.id;
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    await page.addInitScript((email) => {
      localStorage.setItem('deviceId', 'known-device');
      localStorage.setItem('secure:email', email);
    }, account.email);
    await page.goto(sandbox.url + path);
    await page.locator('[data-testid^="bottom-tab-navigator"]').first().waitFor();
    await page.waitForLoadState('networkidle');
    await slowDown(page);
    return page;
  },

  /**
   * Measures how long a row takes to appear after a press, and after the response that contains it. `press` and `row` are selectors,
   * `answer` is a part of the request's URL.
   */
  rowAfterPress: (page, places) => page.evaluate(pressAndWait, places),

  /** Creates a photo of the size that lists show, for `sandbox.uploads`. */
  async takePhoto() {
    const page = await browser.newPage({ viewport: { width: 400, height: 400 } });
    await page.setContent('<body style="background: repeating-conic-gradient(#29c2af, #f57846 10%)">');
    const content = await page.screenshot({ type: 'jpeg' });
    await page.close();
    return { name: 'photo.jpg', type: 'image/jpeg', content };
  },

  /** Returns the longest time between two frames while `act` runs, e.g. `scroll`. */
  async longestFrame(page, act) {
    await page.evaluate(watchFrames);
    await act();
    return page.evaluate(() => Math.round(window.longestFrame));
  },

  async scroll(page, distance) {
    const gesture = { x: 195, y: 600, yDistance: -distance, speed: 1_500, gestureSourceType: 'mouse' };
    await (await page.context().newCDPSession(page)).send('Input.synthesizeScrollGesture', gesture);
  },
});

async function slowDown(page) {
  await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate: slowdown });
}

/** Runs in the page and uses its clock. */
function pressAndWait({ press, row, answer }) {
  const start = performance.now();
  document.querySelector(press).click();
  return new Promise((resolve) => {
    const look = () => {
      if (!document.querySelector(row)) return requestAnimationFrame(look);
      const request = performance.getEntriesByType('resource').findLast(({ name }) => name.includes(answer));
      const now = performance.now();
      resolve({ 'after the press, ms': Math.round(now - start), 'after the answer, ms': Math.round(now - request.responseEnd) });
    };
    look();
  });
}

function watchFrames() {
  let last = performance.now();
  window.longestFrame = 0;
  const next = (now) => {
    window.longestFrame = Math.max(window.longestFrame, now - last);
    last = now;
    requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];
