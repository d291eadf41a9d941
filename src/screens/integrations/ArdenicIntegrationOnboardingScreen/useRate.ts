import { useState } from 'react';
import type { ArdenicPriceRange } from '../../../services/ardenic';
import { debounce } from '../../../utils/timing';
import { findRateError, judgeRate, type RateMessage } from './rateMessage';

/** An empty field counts as one. */
type Count = number | '';

/** Calculates the hourly rate per person and a project's total. Changing one updates the other. */
export function useRate(averages?: ArdenicPriceRange) {
  const [rate, setRate] = useState(0);
  const [total, setTotal] = useState(0);
  const [people, setPeople] = useState<Count>(1);
  const [hours, setHours] = useState<Count>(1);
  const [judged, setJudged] = useState<number>();
  const [refusal, setRefusal] = useState<RateMessage>();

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
    /** Returns whether the server would accept the rate, and shows the reason if not. */
    isAccepted: () => {
      const reason = findRateError(rate);
      setRefusal(reason);
      return !reason;
    },
  };
}
