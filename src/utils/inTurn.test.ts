/*
 * Holds one task open across a log-out to see what happens to the tasks queued before and after
 * it.
 */
import { deviceEvents } from './deviceEvents';
import { oneAtATimeUntilLogOut } from './inTurn';

test("a log-out cancels waiting tasks, and new tasks don't wait for the running one", async () => {
  const inTurn = oneAtATimeUntilLogOut();
  let endUpload = () => {};
  const upload = inTurn(() => new Promise<void>((resolve) => (endUpload = resolve)));
  const waiting = jest.fn(async () => {});
  const dropped = inTurn(waiting);
  // Lets the upload start before the log-out. Otherwise it would be cancelled too, and `endUpload`
  // would still do nothing.
  await Promise.resolve();
  deviceEvents.emit('onLogout');
  await expect(inTurn(async () => 'saved')).resolves.toBe('saved');
  endUpload();
  await upload;
  await expect(dropped).rejects.toThrow('logged out');
  expect(waiting).not.toHaveBeenCalled();
});
