import type { FastifyInstance, FastifyReply } from 'fastify';
import type { Account } from './areas/accounts';
import { speakTo } from './language';
import { giveLinkToken, useUpSecret } from './oneTimeSecrets';
import type { Sandbox } from './sandbox';

/** Page of Zelmo's web site, opened with a one-time sign-in link. */
export type WebPage = {
  title: string;
  text?: string;
  /** The page's only button. `press` changes the sandbox's data, and `message` is sent to an app that shows the page. */
  button?: { label: string; press?: (account: Account, query: URLSearchParams, fields: Record<string, string>) => void; message?: string };
  /** HTML of the fields above the button. */
  fields?: string;
  /** Sends something else instead of a page, e.g. a file. */
  send?: (reply: FastifyReply, account: Account, query: URLSearchParams) => unknown;
};

/** Web site behind the sign-in links. Each area adds its pages. Any other page only shows its path. */
export class WebSite {
  private readonly pages = new Map<string, WebPage>();

  constructor(private readonly sandbox: Sandbox) {}

  add(path: string, page: WebPage) {
    this.pages.set(path, page);
  }

  /** Returns a link that signs in once and opens the page. */
  linkTo(target: string, accountId: number) {
    return `/magic-link/${giveLinkToken(this.sandbox.world, { purpose: 'web site', accountId, to: target })}`;
  }

  serve(fastify: FastifyInstance) {
    type Link = { Params: { token: string } };
    fastify.get<Link>('/magic-link/:token', ({ params }, reply) => {
      const visit = this.visit(params.token);
      if (!visit) return sendWebPage(reply, 'This link is no longer valid');
      const { account, page, query, target } = visit;
      if (page.send) return page.send(reply, account, query);
      const form =
        page.button &&
        `<form method="post" action="${this.linkTo(target, account.id)}">${page.fields ?? ''}<button>${page.button.label}</button></form>`;
      return sendWebPage(reply, page.title, `${page.text ?? ''}<p>Signed in as ${escaped(account.email)}</p>${form ?? ''}`);
    });
    fastify.post<Link & { Body?: Record<string, string> }>('/magic-link/:token', ({ params, body }, reply) => {
      const visit = this.visit(params.token);
      if (!visit) return sendWebPage(reply, 'This link is no longer valid');
      const { button, title } = visit.page;
      speakTo(visit.account.contractor, () => button?.press?.(visit.account, visit.query, body ?? {}));
      return sendWebPage(reply, title, `<p>Done. You can go back to the app.</p>${button?.message ? tellApp(button.message) : ''}`);
    });
  }

  private visit(token: string) {
    const used = useUpSecret(this.sandbox.world, 'web site', token);
    const account = this.sandbox.world.accounts.find(({ id }) => id === used?.accountId);
    if (!used || !account) return undefined;
    const { pathname, searchParams: query } = new URL(used.to, 'http://sandbox');
    const page = this.pages.get(pathname) ?? { title: 'Zelmo on the web', text: `You have opened ${escaped(pathname)}` };
    return { account, page, query, target: used.to };
  }
}

const style = `
body { background: #FFF; color: #3D4465; font: 16px/1.5 sans-serif; margin: 0 auto; max-width: 480px; padding: 24px 16px; }
h1 { font-size: 24px; line-height: 1.3; margin: 0 0 16px; }
button, textarea { border-radius: 4px; box-sizing: border-box; font: inherit; width: 100%; }
button { background: #2298AC; border: 0; color: #FFF; font-weight: bold; min-height: 50px; }
textarea { border: 1px solid #CBCBCB; padding: 8px; }
img { border-radius: 50%; }
footer { color: #6B7B8B; font-size: 14px; margin-top: 24px; }`;

/** Sends a simple page, e.g. for links that leave the app. `content` is HTML. */
export const sendWebPage = (reply: FastifyReply, title: string, content = '') =>
  reply
    .type('text/html; charset=utf-8')
    .send(
      `<!DOCTYPE html><meta name="viewport" content="width=device-width"><title>Zelmo</title><style>${style}</style><h1>${escaped(title)}</h1>${content}<footer>This is a short page for the demo. The real web site shows the full one.</footer>`,
    );

export const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);

const tellApp = (message: string) =>
  `<script>(window.ReactNativeWebView ? window.ReactNativeWebView.postMessage(${JSON.stringify(message)}) : parent.postMessage(${JSON.stringify(message)}, '*'))</script>`;
