import { acceptedProjects } from '../sandbox/areas/projects/project.ts';

const accepted = '[aria-label="projects-screen-accepted-tab"]';
const firstRow = '[data-testid="project-details-card-0"]';

/** How soon the accepted projects show, and how long the longest frame takes while they scroll; by how many there are. */
export async function measureProjects(browser, sandbox, { rounds, slowdown }) {
  const table = {};
  for (const count of [1_000, 10_000]) {
    sandbox.world.projects = acceptedProjects(count);
    const samples = [];
    for (let round = 0; round < rounds; round += 1) samples.push(await openAndScroll(browser, sandbox, slowdown));
    table[`${count} projects`] = Object.fromEntries(Object.keys(samples[0]).map((name) => [name, median(samples.map((one) => one[name]))]));
  }
  return table;
}

async function openAndScroll(browser, sandbox, slowdown) {
  const [account] = sandbox.world.accounts;
  sandbox.world.devices['known-device'] = account.id;
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  await page.addInitScript((email) => {
    localStorage.setItem('deviceId', 'known-device');
    localStorage.setItem('secure:email', email);
  }, account.email);
  await page.goto(`${sandbox.url}/projects`);
  await page.locator(accepted).waitFor();
  await page.waitForLoadState('networkidle');

  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const opening = await page.evaluate(pressAndWait, [accepted, firstRow]);
  await page.waitForLoadState('networkidle');

  await page.evaluate(watchFrames);
  const gesture = { x: 195, y: 600, yDistance: -12_000, speed: 1_500, gestureSourceType: 'mouse' };
  await devtools.send('Input.synthesizeScrollGesture', gesture);
  const longestFrame = await page.evaluate(() => Math.round(window.longestFrame));
  await context.close();
  return { ...opening, 'longest frame, ms': longestFrame };
}

/** Runs in the page, and tells by its clock when the first row could be seen. */
function pressAndWait([tab, row]) {
  const start = performance.now();
  document.querySelector(tab).click();
  return new Promise((resolve) => {
    const look = () => {
      if (!document.querySelector(row)) return requestAnimationFrame(look);
      const answer = performance.getEntriesByType('resource').find(({ name }) => name.includes('/calendar/assignments'));
      const now = performance.now();
      resolve({ 'rows after the press, ms': Math.round(now - start), 'rows after the answer, ms': Math.round(now - answer.responseEnd) });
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
