import { readdirSync, readFileSync } from 'node:fs';
import { extname, join, relative, sep } from 'node:path';
import { brotliCompressSync, constants } from 'node:zlib';

const contentTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};
const compressed = ['.css', '.html', '.js', '.json', '.svg', '.ttf'];

interface WebFile {
  body: Buffer;
  headers: Record<string, string>;
}

/** Close to what a host sends that packs its files once; the last step would take twice the time for two per cent. */
const compress = (body: Buffer) => brotliCompressSync(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 10 } });

function readWebFile(file: string): WebFile {
  const extension = extname(file);
  const body = readFileSync(file);
  const isCompressed = compressed.includes(extension);
  return {
    body: isCompressed ? compress(body) : body,
    headers: {
      'cache-control': extension === '.html' ? 'no-cache' : 'max-age=31536000, immutable',
      'content-type': contentTypes[extension] ?? 'application/octet-stream',
      ...(isCompressed && { 'content-encoding': 'br' }),
    },
  };
}

/** An exported web build by path. Whatever isn't a file is a page of the app, which finds its way by itself. */
export function readWebBuild(folder: string): (path: string) => WebFile {
  const paths = new Map<string, string>();
  for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile()) continue;
    const file = join(entry.parentPath, entry.name);
    paths.set(`/${relative(folder, file).split(sep).join('/')}`, file);
  }
  const index = paths.get('/index.html');
  if (!index) throw new Error(`${folder} holds no web build.`);

  // Most of a build is never asked for.
  const read = new Map<string, WebFile>();
  return (path) => {
    const file = paths.get(path) ?? index;
    const known = read.get(file) ?? readWebFile(file);
    read.set(file, known);
    return known;
  };
}
