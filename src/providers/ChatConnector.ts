import type { ChatConnection } from '../hooks/useChat';
import { newestWins } from '../utils/latest';

/** Keeps a single chat connection, even if several screens ask for one or the cleaner logs out while it opens. */
export class ChatConnector {
  private connection: ChatConnection = { status: 'off' };
  private attempt: Promise<void> | undefined;
  private readonly startAttempt = newestWins();
  private readonly listeners = new Set<() => void>();

  readonly get = () => this.connection;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Calls during an attempt share its result. A quiet attempt doesn't change the status until it has ended. */
  async connect(open: () => Promise<ChatConnection>, { isQuiet = false } = {}): Promise<void> {
    if (this.connection.status === 'connected') return;
    if (!isQuiet) this.change({ status: 'connecting' });
    this.attempt ??= this.tryToConnect(open);
    await this.attempt;
  }

  async disconnect(): Promise<void> {
    const before = this.connection;
    this.startAttempt();
    this.attempt = undefined;
    this.change({ status: 'off' });
    if (before.status === 'connected') await before.client.disconnectUser();
  }

  private async tryToConnect(open: () => Promise<ChatConnection>) {
    const isNewest = this.startAttempt();
    const connection = await open();
    if (isNewest()) {
      this.attempt = undefined;
      this.change(connection);
    } else if (connection.status === 'connected') await connection.client.disconnectUser();
  }

  private change(connection: ChatConnection) {
    this.connection = connection;
    for (const listener of this.listeners) listener();
  }
}
