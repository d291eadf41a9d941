import type { Sandbox } from './sandbox';

/** Planned action of another person. `at` is a time in ms. */
export type Upcoming = { what: string; at: number; data: Record<string, unknown> };

type Act = (data: Record<string, unknown>) => void;

/**
 * Simulates other people: a host answers a bid, a reviewer checks a photo. Each area defines what an action changes, and `world.upcoming`
 * contains the planned ones.
 */
export class Happenings {
  private readonly acts = new Map<string, Act>();
  private timer: NodeJS.Timeout | undefined;

  constructor(private readonly sandbox: Sandbox) {}

  define(what: string, act: Act) {
    this.acts.set(what, act);
  }

  later(what: string, seconds: number, data: Upcoming['data']) {
    this.sandbox.world.upcoming.push({ what, at: Date.now() + seconds * 1000, data });
  }

  /** Runs the planned actions that are due, or those that `isTime` selects. Returns their number. */
  happen(isTime: (upcoming: Upcoming) => boolean = ({ at }) => at <= Date.now()) {
    const { world } = this.sandbox;
    const due = world.upcoming.filter(isTime);
    world.upcoming = world.upcoming.filter((one) => !due.includes(one));
    for (const { what, data } of due) this.acts.get(what)?.(data);
    return due.length;
  }

  start() {
    this.timer = setInterval(() => this.happen(), 250).unref();
  }

  stop() {
    clearInterval(this.timer);
  }
}
