import type { Sandbox } from './sandbox';

/** What somebody else will do: which happening, when, and with what. */
export type Upcoming = { what: string; at: number; data: Record<string, unknown> };

type Act = (data: Record<string, unknown>) => void;

/**
 * The other side's doings: a host answers a bid, a reviewer looks at a photo. Each area says how a happening changes the world;
 * what is still to come stands in `world.upcoming`.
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

  /** Those that are due; or at once all, or those of one name. Gives how many there were. */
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
