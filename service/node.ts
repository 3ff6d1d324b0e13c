/*
 * Puts the service behind Node's HTTP server, either as middleware in front of another server or
 * together with an exported web build on the loopback address. A message whose path belongs to the
 * service is turned into a web Request, handled, and its Response written back to Node. Other
 * messages go on to the next handler untouched.
 */
import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Mail } from './account/sign-in-codes';
import { createService, isServicePath, type Service } from './index';
import { readWebBuild } from './web-build';

type Middleware = (message: IncomingMessage, response: ServerResponse, next: (error?: unknown) => void) => void;

/**
 * Node gives only the path and query here, which URL can't parse alone. The base fills that gap
 * and never shows in the result.
 */
const getPath = (message: IncomingMessage) => new URL(message.url ?? '/', 'http://localhost').pathname;

async function toRequest(message: IncomingMessage): Promise<Request> {
  const { headers, method, url = '/' } = message;
  // An empty body has to become undefined, because Request throws when a GET or HEAD comes with a
  // body, even one of no bytes.
  const chunks: Buffer[] = [];
  for await (const chunk of message) chunks.push(chunk);
  return new Request(new URL(url, `http://${headers.host}`), {
    body: chunks.length > 0 ? Buffer.concat(chunks) : undefined,
    headers: Object.entries(headers).map(([name, value]): [string, string] => [name, String(value)]),
    method,
  });
}

async function send(answer: Response, response: ServerResponse) {
  // An object holds one value per name, so of several cookies only the last would survive the
  // spread. The array replaces it and makes Node write a header line for each.
  const cookies = answer.headers.getSetCookie();
  response.writeHead(answer.status, {
    ...Object.fromEntries(answer.headers),
    ...(cookies.length > 0 && { 'set-cookie': cookies }),
  });
  response.end(Buffer.from(await answer.arrayBuffer()));
}

const printMail = ({ code, email, link }: Mail) =>
  console.log(`\n  The code for ${email} is ${code}${link ? `\n  or open ${link}` : ''}\n`);

const createPrintingService = () => createService({ onMail: printMail });

/** The service in front of another server, such as the one that builds the web app. */
export function createMiddleware(next: Middleware, service: Service = createPrintingService()): Middleware {
  return (message, response, done) => {
    if (!isServicePath(getPath(message))) {
      next(message, response, done);
      return;
    }
    // A rejection in any of the three steps ends in done, which serve answers with status 500.
    toRequest(message)
      .then((request) => service.handle(request))
      .then((answer) => send(answer, response))
      .catch(done);
  };
}

/** An exported web build with the service behind it, for this machine alone. Port 0 takes any that is free. */
export async function serve(
  folder: string,
  { port = 0, service = createPrintingService() }: { port?: number; service?: Service } = {},
): Promise<{ close: () => void; url: string }> {
  const getFile = readWebBuild(folder);
  const middleware = createMiddleware((message, response) => {
    const { body, headers } = getFile(getPath(message));
    response.writeHead(200, headers).end(body);
  }, service);
  const server = createServer((message, response) =>
    middleware(message, response, (error) => {
      console.error(error);
      response.writeHead(500).end();
    }),
  );
  server.listen(port, '127.0.0.1');
  // With port 0 the system picks the port, so address() can tell it only after this event.
  await once(server, 'listening');
  return {
    // Closing the server alone stops new connections but lets active ones go on, so these are
    // ended too.
    close: () => {
      server.close();
      server.closeAllConnections();
    },
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
  };
}
