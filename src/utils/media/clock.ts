/** Formats a duration like a media player: "01:15", or "1:15" with one digit for the minutes. */
export function clock(seconds: number, minuteDigits = 2) {
  const whole = Math.max(0, Math.floor(seconds));
  return `${String(Math.floor(whole / 60)).padStart(minuteDigits, '0')}:${String(whole % 60).padStart(2, '0')}`;
}
