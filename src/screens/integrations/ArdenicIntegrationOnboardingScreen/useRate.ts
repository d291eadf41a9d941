import { useState } from 'react';
import type { ArdenicPriceRange } from '../../../services/ardenic';
import { debounce } from '../../../utils/timing';
import { judgeRate, type RateMessage, refuseRate } from './rateMessage';

/** A count as it is typed: empty counts as one. */
type Count = number | '';

/** What the cleaner asks for an hour of one person, and what a project would earn with it. */
export function useRate(averages?: ArdenicPriceRange) {
  const [rate, setRate] = useState(0);
  const [total, setTotal] = useState(0);
  const [people, setPeople] = useState<Count>(1);
  const [hours, setHours] = useState<Count>(1);
  const [judged, setJudged] = useState<number>();
  const [refusal, setRefusal] = useState<RateMessage>();

  // Only when the typing pauses.
  const [judgeLater] = useState(() =>
    debounce((typed: number) => {
      setJudged(typed);
      setRefusal(undefined);
    }, 1000),
  );

  const count = (typed: number | string): Count => (typed === '' ? '' : Math.max(1, Number(typed)));

  return {
    rate,
    total,
    people,
    hours,
    message: refusal ?? judgeRate(judged, averages),
    typeRate: (amount: string) => {
      const typed = Number(amount);
      setRate(typed);
      setTotal(typed * (people || 1) * (hours || 1));
      judgeLater(typed);
    },
    typeTotal: (amount: string) => {
      const needed = Number(amount) / (people || 1) / (hours || 1);
      setTotal(Number(amount));
      setRate(needed);
      judgeLater(needed);
    },
    changePeople: (typed: number | string) => {
      setPeople(count(typed));
      setTotal(rate * (count(typed) || 1) * (hours || 1));
    },
    changeHours: (typed: number | string) => {
      setHours(count(typed));
      setTotal(rate * (people || 1) * (count(typed) || 1));
    },
    /** Gives whether the platform would take the rate, and tells the cleaner why not. */
    isAccepted: () => {
      const reason = refuseRate(rate);
      setRefusal(reason);
      return !reason;
    },
  };
}
